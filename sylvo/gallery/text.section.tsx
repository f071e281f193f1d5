/*
 * Renders the typography samples: headlines, subheads, item titles and body text. It is stateless.
 * Where a sample's label says default, the element leaves the level out, so a changed default in
 * the component shows up here; the Text levels are instead all passed by name.
 */
import Headline from '@/sylvo/components/text/Headline.component';
import ItemTitle from '@/sylvo/components/text/ItemTitle.component';
import Subhead from '@/sylvo/components/text/Subhead.component';
import Text from '@/sylvo/components/text/Text.component';
import { Sample } from './Sample';

/**
 * Shared by all body text samples, so the normal and the tight variant of a level differ only in
 * isTight and can be compared directly.
 */
const sentence = 'Die Kamera zeichnet das Spiel von selbst auf und hört nach dem Abpfiff auf.';

/**
 * The first Headline likewise passes no level, while the others pass theirs as strings, "2" and
 * "3". In the colour sample each line prints the name of its own colour.
 */
export function TextSection() {
  return (
    <>
      <Sample label="Headline: 1, 2, 3">
        <Headline>Kameraausrichtung prüfen</Headline>
        <Headline level="2">Kameraausrichtung prüfen</Headline>
        <Headline level="3">Kameraausrichtung prüfen</Headline>
      </Sample>
      <Sample label="Subhead: default, small, subtle">
        <Subhead>Aufzeichnungen</Subhead>
        <Subhead level="small">Aufzeichnungen</Subhead>
        <Subhead level="subtle">Aufzeichnungen</Subhead>
      </Sample>
      <Sample label="ItemTitle: default, small, capitals">
        <ItemTitle>Spielfeld</ItemTitle>
        <ItemTitle level="small">Spielfeld</ItemTitle>
        <ItemTitle isCaps>Spielfeld</ItemTitle>
      </Sample>
      {(['large', 'default', 'small', 'micro'] as const).map(level => (
        <Sample key={level} label={`Text: ${level}, and tight`}>
          <Text level={level}>{sentence}</Text>
          <Text level={level} isTight>
            {sentence}
          </Text>
        </Sample>
      ))}
      <Sample label="Text: colours">
        {(['contrast', 'default', 'subtle', 'nonessential'] as const).map(color => (
          <Text key={color} color={color}>
            {color}
          </Text>
        ))}
        {(['action', 'information', 'confirmation', 'warning', 'critical'] as const).map(color => (
          <Text key={color} color={color}>
            {color}
          </Text>
        ))}
      </Sample>
    </>
  );
}
