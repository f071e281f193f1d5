import { useState } from 'react';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { RecordingDataRoutes } from '@/app/state/navigation/routes';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';

/**
 * Opens the search for an opponent. A chosen one renames the recording, and then the field with its title, which
 * keeps its own text, needs another key.
 */
export function useOpponentSelector(
  navigation: Pick<ScreenProps['navigation'], 'goBack' | 'push'>,
  setOpponent: (opponent: OpponentTeam) => void,
  onLeftWithoutChoice?: () => void,
) {
  const [renames, setRenames] = useState(0);

  function choose(opponent: OpponentTeam) {
    setOpponent(opponent);
    setRenames(count => count + 1);
  }

  return {
    titleKey: String(renames),
    openOpponentSelector: () =>
      // Not by `openRoute`: a form further down may have its own search open.
      navigation.push(RecordingDataRoutes.OPPONENT_SELECTOR, {
        onOstrelOpponentPress: ({ teamId, teamName, school }) =>
          choose({ teamId, teamName, teamSchoolName: school.shortName }),
        onNonOstrelOpponentPress: teamName => choose({ teamName }),
        onBack() {
          onLeftWithoutChoice?.();
          navigation.goBack();
        },
      }),
  };
}
