/*
 * Renders the gallery samples for Note and Notice. Both walk the same list of tones, so a tone
 * added there appears in both samples at once. It holds no state, and the action entries carry
 * only a text.
 */
import { View } from 'react-native';
import Note from '@/sylvo/components/notifications/Note.component';
import Notice from '@/sylvo/components/notifications/Notice.component';
import { Sample } from './Sample';

/**
 * The const assertion keeps the four literals, so each mapped tone is typed as one of them and not
 * as a plain string.
 */
const tones = ['information', 'confirmation', 'warning', 'critical'] as const;
const overlap = 'Diese Aufzeichnung überschneidet sich mit einer anderen Aufzeichnung derselben Kamera.';

export function NotificationsSection() {
  // The first Note passes no type and so shows the component's own default beside the four
  // explicit tones.
  return (
    <>
      <Sample label="Note: tones">
        <Note>{overlap}</Note>
        {tones.map(tone => (
          <Note key={tone} type={tone}>
            {overlap}
          </Note>
        ))}
      </Sample>
      <Sample label="Note: small, medium, large">
        {(['small', 'medium', 'large'] as const).map(size => (
          <Note key={size} type="warning" size={size}>
            {overlap}
          </Note>
        ))}
      </Sample>
      <Sample label="Notice: tones, with actions, the text in a paragraph of its own">
        <View>
          {tones.map(tone => (
            <Notice key={tone} type={tone} header="Neu:" text="Spiele lassen sich jetzt live übertragen." />
          ))}
          <Notice text={overlap} actions={[{ text: 'Ansehen' }, { text: 'Beide behalten' }]} />
          <Notice header="Überschneidung" isTight={false} text={overlap} />
        </View>
      </Sample>
    </>
  );
}
