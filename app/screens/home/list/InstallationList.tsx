import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import Colors from '@/sylvo/components/colors/Colors';
import { AvailableInstallation } from './AvailableInstallation';
import { useColumns } from './GridCell';
import { RefreshButton } from './RefreshButton';
import { UnavailableInstallations } from './UnavailableInstallations';
import { useOpenInstallation } from './useOpenInstallation';
import { usePollHeartbeat } from './usePollHeartbeat';
import { useVisibleCards } from './useVisibleCards';

type InstallationListProps = {
  /** Both lists in the order in which they are shown. */
  installations: readonly InstallationRecord[];
  unavailableInstallations: readonly InstallationRecord[];
  installationsLoading: boolean;
  loadUserData: () => void;
};

/** How many more cameras that can't be opened are drawn each time that somebody comes near the end. */
const UNAVAILABLE_AT_A_TIME = 4;

/** One card for each camera, and below them the portable ones that the user can't open. */
export function InstallationList({
  installations,
  unavailableInstallations,
  installationsLoading,
  loadUserData,
}: InstallationListProps) {
  const { openingId, openInstallation } = useOpenInstallation();
  const { visibleKivoInstallationIds, shouldShowRefresh, reports } = useVisibleCards();
  usePollHeartbeat(visibleKivoInstallationIds);
  const [unavailableCount, setUnavailableCount] = useState(UNAVAILABLE_AT_A_TIME);
  const isRefreshing = installationsLoading && shouldShowRefresh;
  const columns = useColumns();

  return (
    <View testID="installation-list-scroll-view" style={styles.list}>
      <FlatList
        // A list can't change its columns.
        key={columns}
        numColumns={columns}
        testID="available-installation-list-scroll-view"
        accessibilityLabel={OstrelI18n.t('labels.availableCameras')}
        data={installations}
        keyExtractor={({ installationId }) => installationId}
        renderItem={({ item }) => (
          <AvailableInstallation
            installation={item}
            isOpening={item.installationId === openingId}
            onPress={openInstallation}
          />
        )}
        viewabilityConfigCallbackPairs={reports}
        refreshing={isRefreshing}
        onRefresh={loadUserData}
        ListHeaderComponent={<RefreshButton isRefreshing={isRefreshing} onRefresh={loadUserData} />}
        ListFooterComponent={
          <UnavailableInstallations installations={unavailableInstallations.slice(0, unavailableCount)} />
        }
        onEndReached={() => setUnavailableCount(count => count + UNAVAILABLE_AT_A_TIME)}
        onEndReachedThreshold={2}
        // Many small steps: more than one card at a time, and scrolling stutters on an old phone.
        initialNumToRender={6}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={16}
        windowSize={5}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: Colors.leBgLevel0 } });
