/*
 * Lets the user choose a team for a recording and returns to the form at once. The isNew flag of
 * the route decides whether the new or the edited recording in the store is read and written. The
 * teams become one section for each school, which OptionsList draws, and a press comes back
 * through onSelectTeam.
 */
import { CreateSettingsHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { setTeamOnEditRecording, setTeamOnNewRecording } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { ModalRoutes } from '@/app/state/navigation/routes';
import type { School } from '@/app/state/records/School';
import type { Team } from '@/app/state/records/Team';
import { getSchoolsByInstallation } from '@/app/state/rules/getSchoolsByInstallation';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getTeamsForRecording } from '@/app/state/selectors/recordingTeams';
import { getTeam } from '@/app/state/selectors/teams';
import { ChooserPage } from './ChooserPage';
import { OptionsList } from './OptionsList';
import { HOME_TEAM_OPTION_BY_SCHOOL, type OptionsListSection } from './optionItem';

/** The user's teams at the current installation, school by school, to choose the recording's from. */
export function SchoolOptionsList({ navigation, route }: ScreenProps<typeof ModalRoutes.SCHOOL_OPTIONS>) {
  // Picks the part of the state that is read below as well as the action in select, and the two
  // have to agree.
  const { isNew } = route.params;
  const dispatch = useAppDispatch();
  const installationId = useAppSelector(getInstallationIdFromState);
  const teams = useAppSelector(state => getTeamsForRecording(state, installationId));
  const selectedTeam = useAppSelector(state =>
    getTeam(state, (isNew ? state.newRecording : state.editRecording).selectedTeamId),
  );

  // Stores the team and then leaves. The page needs no button to confirm.
  function select(teamId: string) {
    dispatch(isNew ? setTeamOnNewRecording(teamId) : setTeamOnEditRecording(teamId));
    navigation.goBack();
  }

  return (
    <ChooserPage>
      <OptionsList sections={sectionsOf(teams, selectedTeam)} onSelectTeam={select} />
    </ChooserPage>
  );
}

/**
 * A function, so the title is translated when the options are asked for and not when the module
 * loads.
 */
export const SchoolOptionsListOptions = () => CreateSettingsHeader(OstrelI18n.t('recordingCrud.team'));

/**
 * Teams A1, B1 and A2 of the schools A and B give a section A with A1 and A2, and a section B with
 * B1. Within a school the teams keep the order they came in. Sorting works on the new array from
 * Object.values, so nothing in the store is reordered.
 */
function sectionsOf(teams: readonly Team[], selectedTeam: Team | null): OptionsListSection[] {
  return Object.values(getSchoolsByInstallation(teams))
    .sort(compareSchools)
    .map(({ schoolId, shortName }) => ({
      title: shortName ?? '',
      data: [
        {
          type: HOME_TEAM_OPTION_BY_SCHOOL,
          testID: 'teamOptionBySchoolTestID',
          teams: teams.filter(({ school }) => school?.schoolId === schoolId),
          selectedTeam: selectedTeam ?? undefined,
        },
      ],
    }));
}

/** By name in code order, whatever the letters' case, like the installations. */
function compareSchools(a: School, b: School): number {
  // A school without a name counts as an empty text and comes first. Its title is empty too, and
  // OptionsList then draws no heading.
  const nameOfA = a.shortName?.toUpperCase() ?? '';
  const nameOfB = b.shortName?.toUpperCase() ?? '';
  // "North" and "NORTH" are equal here and stay in the order they had, as the sort is stable.
  if (nameOfA === nameOfB) return 0;
  // Compares character codes and not by the rules of a language, so "Zeta" comes before "Élan".
  return nameOfA < nameOfB ? -1 : 1;
}
