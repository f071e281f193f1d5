/*
 * Shows one status code as a box with its description and optional help text. Once resolved, the
 * words are struck through and recoloured, a faint tint covers the box, and a screen reader gets a
 * label that says so.
 */
import { StyleSheet, Text, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

type StatusCodeItemProps = {
  description: string;
  helpText?: string | null;
  /** The camera no longer reports it. */
  resolved: boolean;
};

export function StatusCodeItem({ description, helpText, resolved }: StatusCodeItemProps) {
  // False when unresolved, which React Native skips in a style array.
  const change = resolved && styles.resolvedText;
  // The box is read out as one element. Without a label, as for an unresolved code, the reader
  // takes the words from the texts inside.
  return (
    <View
      accessible
      // A line through the words can't be heard.
      accessibilityLabel={resolved ? OstrelI18n.t('labels.resolved', { description }) : undefined}
      style={styles.box}
    >
      <Text style={[styles.description, change]}>{description}</Text>
      {Boolean(helpText) && <Text style={[styles.helpText, change]}>{helpText}</Text>}
      {resolved && <View style={styles.resolvedTint} />}
    </View>
  );
}

/**
 * The tint is drawn last and lies over the words, so it needs its low opacity to keep them legible
 * and ignores touches. The box's hidden overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    alignItems: 'center',
    width: '100%',
    padding: SylvoSpace.one,
    borderRadius: 4,
    backgroundColor: ColorsLight.bgLevel1,
  },
  description: {
    color: ColorsLight.contentDefault,
    fontSize: 14,
    fontWeight: fontWeight.medium,
    textAlign: 'center',
  },
  helpText: {
    marginTop: 7,
    color: ColorsLight.contentDefault,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
  resolvedText: { color: ColorsLight.utilityConfirmationText, textDecorationLine: 'line-through' },
  resolvedTint: {
    ...StyleSheet.absoluteFill,
    opacity: 0.15,
    backgroundColor: ColorsLight.utilityConfirmation,
    pointerEvents: 'none',
  },
});
