/*
 * Shows cards, floating action buttons and foldable card groups. The first card fills all its
 * slots (media, header, body, footer), the second has only a body. Two small helpers at the end
 * supply the surroundings and the contents that the samples need.
 */
import { Image, type ImageStyle, View } from 'react-native';
import FloatingAction from '@/sylvo/components/button/FloatingAction.component';
import Card from '@/sylvo/components/card/Card.component';
import { IconRecord } from '@/sylvo/components/icons/application/IconRecord';
import { IconUpload } from '@/sylvo/components/icons/application/IconUpload';
import CardGroup from '@/sylvo/components/modules/card-group/CardGroup.component';
import Subhead from '@/sylvo/components/text/Subhead.component';
import Text from '@/sylvo/components/text/Text.component';
import { NO_OP } from '@/sylvo/components/utilities/noOp';
import { Sample } from './Sample';

/**
 * A drawn pitch as inline picture, so no file or network is needed. Encoding is required because
 * the # of the colours would otherwise end the data part of the URI.
 */
const field = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 20"><path fill="#3e9600" d="M0 0h60v20H0Z"/><path fill="none" stroke="#fff" stroke-width=".4" d="M30 0v20M26 10a4 4 0 0 1 8 0a4 4 0 0 1-8 0"/></svg>',
  )}`,
};
/**
 * The height is fixed because an image from a URI has no size of its own in React Native's layout.
 */
const wide: ImageStyle = { width: '100%', height: 100 };

export function CardSection() {
  // The card takes NO_OP so that it is pressable without doing anything. The footer mixes an icon,
  // a destructive and a disabled action, and its first label is long on purpose to crowd the row.
  return (
    <>
      <Sample label="media, header, footer; pressable">
        <Card
          onPress={NO_OP}
          media={<Image source={field} style={wide} />}
          header={<Subhead>Mannschaftsfotos</Subhead>}
          footer={[
            { text: 'Veröffentlichungseinstellungen', icon: <IconUpload /> },
            { text: 'Löschen', buttonType: 'destroy' },
            { text: 'Teilen', isDisabled: true },
          ]}
        >
          <Text>Das Spielfeld liegt ganz im Bild.</Text>
        </Card>
      </Sample>
      <Sample label="full width, body alone">
        <Card isFullWidth>
          <Text>Das Spielfeld liegt ganz im Bild.</Text>
        </Card>
      </Sample>
      <Sample label="FloatingAction: medium, large, disabled" isRow>
        <FloatingActionPlace>
          <FloatingAction icon={<IconRecord />} accessibilityLabel="Aufzeichnen" />
        </FloatingActionPlace>
        <FloatingActionPlace>
          <FloatingAction size="large" icon={<IconRecord size="large" />} accessibilityLabel="Aufzeichnen" />
        </FloatingActionPlace>
        <FloatingActionPlace>
          <FloatingAction isDisabled icon={<IconRecord />} accessibilityLabel="Aufzeichnen" />
        </FloatingActionPlace>
      </Sample>
      <Sample label="CardGroup: open, folded">
        <CardGroup id="open" headerTitle="Angriffe über die linke Außenbahn">
          <GroupCard text="Flanken" />
          <GroupCard text="Eckbälle" />
          <GroupCard text="Einwürfe" isHidden />
          <GroupCard text="Freistöße" isEmpty />
        </CardGroup>
        <CardGroup id="folded" headerTitle="Abwehr" defaultCollapsed>
          <GroupCard text="Zweikämpfe" />
        </CardGroup>
      </Sample>
    </>
  );
}

/**
 * Gives each floating button a box of 90 by 80 to itself, so that the three stand next to each
 * other in the row.
 */
function FloatingActionPlace({ children }: { children: React.ReactNode }) {
  return <View style={{ width: 90, height: 80 }}>{children}</View>;
}

/**
 * Only the text is used for drawing. isHidden and isEmpty are declared so that they can be set on
 * the element, where a surrounding component can read them from its children's props.
 */
function GroupCard({ text }: { text: string; isHidden?: boolean; isEmpty?: boolean }) {
  return (
    <Card space={['halfBottom']}>
      <Text>{text}</Text>
    </Card>
  );
}
