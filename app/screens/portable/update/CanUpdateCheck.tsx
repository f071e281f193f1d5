/*
 * Draws one row of a checklist: an icon, a main text and, if there is one, a second text in
 * italics. The caller passes the texts for both results, and a single flag picks icon and texts
 * together, so they can't contradict each other.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { IconConfirmation } from '@/sylvo/components/icons/utility/IconConfirmation';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type CanUpdateCheckProps = {
  canUpdate: boolean;
  canUpdateText: string;
  cannotUpdateText: string;
  /**
   * Each of the two may be left out by itself; that result then shows the main text alone.
   */
  canUpdateSecondaryText?: string;
  cannotUpdateSecondaryText?: string;
};

/** One thing that an update needs, and whether it is there. */
export function CanUpdateCheck({
  canUpdate,
  canUpdateText,
  cannotUpdateText,
  canUpdateSecondaryText,
  cannotUpdateSecondaryText,
}: CanUpdateCheckProps) {
  const { needsAttention } = useI18n({ needsAttention: 'labels.needsAttention' });
  const secondaryText = canUpdate ? canUpdateSecondaryText : cannotUpdateSecondaryText;
  // A screen reader takes the row as one element. The label on the critical icon puts into words
  // what others see by its shape and colour.
  return (
    <View accessible style={styles.row}>
      {canUpdate ? (
        <IconConfirmation size="large" color="confirmation" />
      ) : (
        <IconCritical size="large" color="critical" accessibilityLabel={needsAttention} />
      )}
      <View style={styles.texts}>
        <Text>{canUpdate ? canUpdateText : cannotUpdateText}</Text>
        {Boolean(secondaryText) && (
          <Text color="subtle" style={styles.secondary}>
            {secondaryText}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The texts get the width that the icon leaves, so long ones wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', marginBottom: SylvoSpace.one },
  texts: { flex: 1, marginLeft: SylvoSpace.one },
  secondary: { fontStyle: 'italic' },
});
