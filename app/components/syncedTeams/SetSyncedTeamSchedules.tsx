/*
 * Shows teams as checkboxes with a save button. What is checked is worked out on each render, from
 * the user's own choices first and the defaults otherwise. Saving compares this with the teams
 * that the installation follows according to the store and sends additions and removals instead of
 * a whole list, so teams that aren't on offer stay as they are. The outcome comes back through two
 * callbacks, which drive the busy button, the error message and `onComplete`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Instructions } from '@/app/components/layout/Instructions';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { OnDisplayLogHelper } from '@/app/components/OnDisplayLogHelper';
import { updateSyncedTeamSchedulesOnInstallation } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { Team } from '@/app/state/records/Team';
import { isOutdoor } from '@/app/state/rules/installationKind';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { MultiselectGroup } from './MultiselectGroup';

type SetSyncedTeamSchedulesProps = {
  /** The teams to choose from, in their order on the page. */
  teams: readonly Pick<Team, 'teamId' | 'teamName'>[];
  /** They count for each team until the user chooses otherwise. */
  defaultSelectedTeamIds: readonly string[];
  /** Absent: the installation whose screens are open. */
  installationId?: string;
  /** Called when the selection has been saved. Until what it gives is done, the form stays busy. */
  onComplete: () => void | Promise<void>;
  /** The screen edges to keep clear of. */
  edges?: readonly Edge[];
};

/** Lets the user pick the teams whose scheduled games a fixed camera records. */
export function SetSyncedTeamSchedules({
  teams,
  defaultSelectedTeamIds,
  installationId,
  onComplete,
  edges = ['bottom'],
}: SetSyncedTeamSchedulesProps) {
  const dispatch = useAppDispatch();
  const installation = useAppSelector(state =>
    getInstallation(state, installationId ?? getInstallationIdFromState(state)),
  );
  // Worked out before the check for a missing installation, so `isOutdoor` may be handed none.
  const isOutdoorCamera = isOutdoor(installation);
  const texts = useI18n(
    {
      title: 'syncedTeamSchedules.header',
      details: [
        'syncedTeamSchedules.details',
        {
          cameraModel: OstrelI18n.t(
            isOutdoorCamera
              ? 'syncedTeamSchedules.outdoorVeyraCamera'
              : 'syncedTeamSchedules.indoorVeyraCamera',
          ),
        },
      ],
      save: 'syncedTeamSchedules.save',
      notSaved: 'syncedTeamSchedules.cantSaveChanges',
    },
    [isOutdoorCamera],
  );
  /** Only what the user has changed. */
  const [choices, setChoices] = useState<Readonly<Record<string, boolean>>>({});
  // Built anew on each render, so teams and defaults that arrive late still count. It needs `??`
  // and not `||`, since a choice of false must beat a default: with 7102 among the defaults and
  // choices of { 7102: false }, the team is unselected.
  const selectedMap = Object.fromEntries(
    teams.map(({ teamId }) => [teamId, choices[teamId] ?? defaultSelectedTeamIds.includes(teamId)]),
  );
  // Covers the request and also what `onComplete` gives back, not the request alone.
  const [isSaving, setIsSaving] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Must stay below the hooks: React needs the same ones on each render, and the installation may
  // appear or vanish between two renders.
  if (!installation) return null;

  // Say 7101, 7102 and 7103 are on offer, the installation follows 7103 and 7104, the default is
  // 7103 and the user presses 7101. Then only 7101 is sent, as added: 7102 and 7103 already agree
  // with the list, and 7104 isn't on offer. The parameter carries the installation in as not null,
  // because TypeScript doesn't keep the check above inside a function declaration.
  function save(installation: InstallationRecord) {
    const followed = installation.whitelistedTeamIds ?? [];
    // Others change the teams as well, and the app may not know it yet.
    const teamIds = teams
      .map(({ teamId }) => teamId)
      .filter(teamId => teamId in choices || selectedMap[teamId] !== followed.includes(teamId));
    // A team the user has touched is in `teamIds` even if it agrees with the known list, for
    // instance after two presses. Each id goes into exactly one of the two lists.
    const added = teamIds.filter(teamId => selectedMap[teamId]);
    const removed = teamIds.filter(teamId => !selectedMap[teamId]);
    const attributes = new FormattedAttributesBuilder()
      .installation(installation)
      .addAttributes({ AddedTeams: added, RemovedTeams: removed });
    logEvent(Func.Submitted, Op.SelectTeams, attributes.format());

    // Comes before the dispatch, so that a callback can't be overruled by it. The disabled button
    // then keeps a second save from starting meanwhile.
    setIsSaving(true);
    setHasFailed(false);
    dispatch(
      updateSyncedTeamSchedulesOnInstallation(installation.installationId, added, removed, {
        // `Promise.resolve` accepts an `onComplete` that gives nothing as well as one that gives a
        // promise. `finally` ends the busy state even if that promise is rejected.
        onSuccess() {
          Promise.resolve(onComplete()).finally(() => setIsSaving(false));
        },
        // The choices are left alone, so the selection stays on the screen and the next press on
        // the button sends it again.
        onError() {
          setIsSaving(false);
          setHasFailed(true);
        },
      }),
    );
  }

  return (
    <OnDisplayLogHelper op={Op.SelectTeams} installation={installation} containerStyle={styles.container}>
      <LayoutWithBottomButton
        edges={edges}
        errorMessage={hasFailed ? texts.notSaved : undefined}
        fullWidthItem={
          <MultiselectGroup
            showDivider
            options={teams.map(({ teamId, teamName }) => ({ key: teamId, value: teamName ?? '' }))}
            selectedMap={selectedMap}
            onSelectOption={teamId =>
              setChoices(current => ({ ...current, [teamId]: !(current[teamId] ?? selectedMap[teamId]) }))
            }
          />
        }
        primaryButton={
          <Button
            size="large"
            text={texts.save}
            testID="synced-team-schedules-done-button"
            status={isSaving ? 'spinning' : undefined}
            isDisabled={isSaving}
            staysReadable
            onPress={() => save(installation)}
          />
        }
      >
        <Instructions title={texts.title} details={texts.details} />
      </LayoutWithBottomButton>
    </OnDisplayLogHelper>
  );
}

const styles = StyleSheet.create({
  container: { paddingHorizontal: SylvoSpace.threeQuarter, backgroundColor: ColorsLight.bgLevel0 },
});
