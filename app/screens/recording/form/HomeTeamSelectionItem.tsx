import { useNavigation } from '@react-navigation/native';
import { useI18n } from '@/app/i18n/useI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import { ModalRoutes } from '@/app/state/navigation/routes';
import type { Team } from '@/app/state/records/Team';
import { PressableRow } from './PressableRow';
import { RowTexts } from './RowTexts';

type HomeTeamSelectionItemProps = {
  selectedTeam: Team;
  /** The team is for a new recording, not for the one being edited. */
  isNew: boolean;
  disabled: boolean;
};

/** The recording's team, and the way to another one. */
export function HomeTeamSelectionItem({ selectedTeam, isNew, disabled }: HomeTeamSelectionItemProps) {
  const navigation = useNavigation();
  const { team } = useI18n({ team: 'recordingCrud.whichTeam' });
  return (
    <PressableRow
      testID="home-team-select"
      disabled={disabled}
      onPress={() => openRoute(navigation, ModalRoutes.SCHOOL_OPTIONS, { isNew })}
    >
      <RowTexts title={team} value={selectedTeam.teamName} isGrey={disabled} />
    </PressableRow>
  );
}
