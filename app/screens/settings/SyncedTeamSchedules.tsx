import { type Dispatch, type SetStateAction, useEffect, useEffectEvent, useState } from 'react';
import { CreateSettingsHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Toast } from '@/app/components/Toast';
import { updateSyncedTeamSchedulesOnInstallation } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { School } from '@/app/state/records/School';
import { getSchoolsByInstallation } from '@/app/state/rules/getSchoolsByInstallation';
import { isOutdoor } from '@/app/state/rules/installationKind';
import { getOptionsBySchoolId } from '@/app/state/rules/teamsBySchool';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getDefaultSportsForInstallation, getInstallation } from '@/app/state/selectors/installations';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { getUserTeamsForInstallation } from '@/app/state/selectors/teams';
import { rememberLogin } from '@/app/state/stillWanted';
import { foreground } from '@/platform/foreground';
import type { ForegroundState } from '@/platform/foreground.types';
import { SettingsTemplate } from './list/SettingsTemplate';
import {
  LIST_ITEM_TYPE_DESCRIPTION,
  LIST_ITEM_TYPE_MULTISELECT_GROUP,
  type SettingsSection,
} from './list/settingsItem';

type Choices = Readonly<Record<string, boolean>>;

type SetChoices = Dispatch<SetStateAction<Choices>>;

/** By installation, until the cloud has answered. Who comes back before finds them, and sends no older ones. */
const choicesBeingSaved = new Map<
  string,
  { choices: Choices; isSameLogin: () => boolean; setChoices: SetChoices }
>();

/** Which teams' scheduled games a fixed camera records by itself. The choice is saved when the page closes. */
export function SyncedTeamSchedules() {
  const dispatch = useAppDispatch();
  const current = useAppSelector(getInstallationIdFromState);
  // A notification can make another camera the current one while the page is open.
  const [installationId] = useState(current);
  const installation = useAppSelector(state => getInstallation(state, installationId));
  const sports = useAppSelector(state => getDefaultSportsForInstallation(state, installationId));
  const teams = useAppSelector(state => getUserTeamsForInstallation(state, installationId)).filter(
    ({ sportId }) => sportId && sports.includes(sportId),
  );
  /** Only what the user has changed: teams may still be loading, and others change them as well. */
  const [choices, setChoices] = useState<Choices>(() => {
    const saved = choicesBeingSaved.get(installationId ?? '');
    return saved?.isSameLogin() ? saved.choices : {};
  });
  const selectedMap = Object.fromEntries(
    teams.map(({ teamId }) => [
      teamId,
      choices[teamId] ?? installation?.whitelistedTeamIds?.includes(teamId) ?? false,
    ]),
  );
  const cameraModel = OstrelI18n.t(
    isOutdoor(installation)
      ? 'syncedTeamSchedules.outdoorVeyraCamera'
      : 'syncedTeamSchedules.indoorVeyraCamera',
  );
  const { details } = useI18n({ details: ['syncedTeamSchedules.details', { cameraModel }] });

  useEffect(() => {
    const saved = choicesBeingSaved.get(installationId ?? '');
    if (saved) saved.setChoices = setChoices;
  }, [installationId]);

  const save = useEffectEvent(() => {
    if (installation) dispatch(saveSyncedTeams(installation, choices, setChoices));
  });
  useEffect(() => () => save(), []);

  // The phone may end the app there, and the page would never close.
  const saveInBackground = useEffectEvent((state: ForegroundState) => {
    if (state === 'background') save();
  });
  useEffect(() => foreground.subscribe(state => saveInBackground(state)), []);

  const options = getOptionsBySchoolId(teams);
  const schools = Object.values(getSchoolsByInstallation(teams)).sort(compareNames);
  const sections: SettingsSection[] = [
    {
      hideSeparator: true,
      data: [
        { type: LIST_ITEM_TYPE_DESCRIPTION, text: details, testID: 'synced-team-schedules-description' },
      ],
    },
    ...schools.map(
      (school): SettingsSection => ({
        title: nameOf(school),
        data: [
          {
            type: LIST_ITEM_TYPE_MULTISELECT_GROUP,
            options: options[school.schoolId] ?? [],
            selectedMap,
            onSelectOption: (teamId: string) =>
              setChoices(before => ({ ...before, [teamId]: !selectedMap[teamId] })),
          },
        ],
      }),
    ),
  ];
  return <SettingsTemplate sections={sections} />;
}

export const SyncedTeamSchedulesOptions = () =>
  CreateSettingsHeader(OstrelI18n.t('syncedTeamSchedules.header'));

function saveSyncedTeams(
  installation: InstallationRecord,
  choices: Choices,
  setChoices: SetChoices,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const teamIds = Object.keys(choices);
    // A log-out closes the page too.
    if (teamIds.length === 0 || !getIsLoggedIn(getState())) return;
    const added = teamIds.filter(teamId => choices[teamId]);
    const removed = teamIds.filter(teamId => !choices[teamId]);
    const attributes = new FormattedAttributesBuilder()
      .installation(installation)
      .addAttributes({ AddedTeams: added, RemovedTeams: removed });
    logEvent(Func.Submitted, Op.SelectTeams, attributes.format());
    const { installationId } = installation;
    const saved = { choices, isSameLogin: rememberLogin(getState), setChoices };
    choicesBeingSaved.set(installationId, saved);
    await dispatch(
      updateSyncedTeamSchedulesOnInstallation(installationId, added, removed, {
        // Saved once more, hours later, they would undo what others have chosen since.
        onSuccess: () => saved.setChoices(current => (current === choices ? {} : current)),
        onError: () =>
          Toast.show({
            text: OstrelI18n.t('syncedTeamSchedules.toastErrorMessage'),
            position: 'top',
            mode: 'critical',
            duration: 0,
          }),
      }),
    );
    if (choicesBeingSaved.get(installationId) === saved) choicesBeingSaved.delete(installationId);
  };
}

function compareNames(a: School, b: School): number {
  const [nameA, nameB] = [nameOf(a).toUpperCase(), nameOf(b).toUpperCase()];
  if (nameA === nameB) return 0;
  return nameA < nameB ? -1 : 1;
}

const nameOf = ({ name, shortName }: School) => name || shortName || '';
