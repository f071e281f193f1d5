/*
 * Sets an icon beside a text. The type colours both and picks the icon, while the size picks the
 * icon's size, the text level and the gap between them together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import UtilityIcon, { type UtilityName } from '@/sylvo/components/icons/UtilityIcon.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import Text from '@/sylvo/components/text/Text.component';

type NoteProps = ViewProps & {
  children?: ReactNode;
  /** The tone of icon and text. */
  type?: UtilityName;
  size?: keyof typeof textLevels;
};

/**
 * The own style comes last in the array, so a caller's style can't change the row direction or the
 * alignment.
 */
function Note({ children, type, size = 'medium', style, ...others }: NoteProps) {
  const color = type ?? 'default';
  return (
    <View {...others} style={[style, styles.note]}>
      <View style={iconPlaces[size]}>
        <UtilityIcon utilityName={type} size={size} color={color} />
      </View>
      <Text level={textLevels[size]} color={color} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

export default withSpace(Note);

/**
 * Its keys are also the sizes that NoteProps allows, so a new size needs an entry here and in
 * iconPlaces.
 */
const textLevels = { small: 'micro', medium: 'default', large: 'large' } as const;

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flex: 1 },
});

const iconPlaces = StyleSheet.create({
  small: { marginRight: SylvoSpace.quarter },
  medium: { marginRight: SylvoSpace.half },
  large: { marginRight: SylvoSpace.half, marginTop: -2 },
});
