import { useState } from 'react';
import type { ViewabilityConfigCallbackPair, ViewToken } from 'react-native';
import { keepEqual } from '@/app/state/keepEqual';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isKivo } from '@/app/state/rules/installationKind';

/** Learns from a list of cameras which cards are on screen. The list needs the `reports`. */
export function useVisibleCards() {
  const [visibleKivoInstallationIds, setVisibleKivoInstallationIds] = useState<readonly string[]>([]);
  const [shouldShowRefresh, setShouldShowRefresh] = useState(true);

  function onViewableItemsChanged({ viewableItems }: Report) {
    const ids = viewableItems.flatMap(({ item }) => (isKivo(item) ? item.installationId : []));
    setVisibleKivoInstallationIds(before => keepEqual(before, ids));
  }

  /** While a card is wholly on screen, the list is at its top if that is the first one. */
  function determineShouldShowRefresh({ viewableItems: [first] }: Report) {
    if (first) setShouldShowRefresh(first.index === 0);
  }

  // The list refuses any others than it had at first.
  const [reports] = useState<ViewabilityConfigCallbackPair[]>(() => [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 1 },
      onViewableItemsChanged,
    },
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 100 },
      onViewableItemsChanged: determineShouldShowRefresh,
    },
  ]);

  return { visibleKivoInstallationIds, shouldShowRefresh, reports };
}

type Report = { viewableItems: ViewToken<InstallationRecord>[] };
