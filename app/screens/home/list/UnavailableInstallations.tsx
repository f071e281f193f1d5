/*
 * Lays out the given installations as a wrapping grid of cards, headed by a warning if there is at
 * least one. It neither filters nor sorts: whoever renders it decides which cameras belong here
 * and in what order.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { GridCell } from './GridCell';
import { UnavailableKivoInstallationCard } from './UnavailableKivoInstallationCard';

/** The end of the list: the cameras that the user can see but not open, and why. */
export function UnavailableInstallations({
  installations,
}: {
  /**
   * The ids serve as React keys, so each may occur just once.
   */
  installations: readonly InstallationRecord[];
}) {
  // With an empty list the warning goes, but the outer view with its bottom margin and the
  // labelled, empty grid stay.
  return (
    <View style={styles.end}>
      {installations.length > 0 && <UnavailableHeader />}
      <View
        testID="unavailable-installation-list-scroll-view"
        accessibilityLabel={OstrelI18n.t('labels.unavailableCameras')}
        style={styles.grid}
      >
        {installations.map(installation => (
          <GridCell key={installation.installationId}>
            <UnavailableKivoInstallationCard installation={installation} />
          </GridCell>
        ))}
      </View>
    </View>
  );
}

function UnavailableHeader() {
  return (
    <View testID="unavailable-kivo-header" style={styles.header}>
      <IconWarning size="small" color="warning" />
      <Text level="small" color="warning" style={styles.text}>
        {OstrelI18n.t('installation.list.unavailableMessage')}
      </Text>
    </View>
  );
}

/**
 * React Native doesn't shrink the children of a row by itself. Without `flexShrink` a long message
 * would run past the edge instead of wrapping beside the icon.
 */
const styles = StyleSheet.create({
  end: { marginBottom: SylvoSpace.one },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    marginTop: SylvoSpace.two,
    marginHorizontal: SylvoSpace.one,
  },
  text: { flexShrink: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
