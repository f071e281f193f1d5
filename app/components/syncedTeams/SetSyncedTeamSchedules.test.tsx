/*
 * Tests the team form against simulated servers: what is checked on the screen, what reaches the
 * installation, and what happens on failure or slow completion. `openForm` prepares a session and
 * renders the form, then `press` and `selectedTeams` work through the visible labels. Saved teams
 * are read from the simulator's world and not from the store, so the tests see what arrived there.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { loadInstallation, setInstallationInStack } from '@/app/connectivity';
import { startSession } from '@/app/start/session.fixture';
import { simulateServers } from '@/simulator/simulateServers';
import { SetSyncedTeamSchedules } from './SetSyncedTeamSchedules';

const simulator = simulateServers();
const teams = [
  { teamId: '7101', teamName: 'Soccer' },
  { teamId: '7102', teamName: 'Football' },
  { teamId: '7103', teamName: 'Basketball' },
];

test('the camera follows the selected teams and none of the others', async () => {
  const form = await openForm('larkmoor-stadium', ['7102', '7103']);
  expect(screen.getByText(/your Outdoor Veyra camera/)).toBeTruthy();
  // Soccer starts unselected and is pressed three times, so it ends selected. Football starts
  // selected and is pressed once, so it ends unselected. Basketball keeps its default.
  press('Soccer', 'Football', 'Soccer', 'Soccer');
  expect(selectedTeams()).toEqual(['Soccer', 'Basketball']);
  press('Save');
  await waitFor(() => expect(form.onComplete).toHaveBeenCalledTimes(1));
  expect(form.followedTeamIds()).toEqual(['7101', '7103']);
});

test('a team that is loaded late is still selected', async () => {
  const form = await openForm('larkmoor-stadium', ['7102', '7103'], teams.slice(0, 2));
  press('Football');
  // Basketball is among the defaults but wasn't on offer until now. It must come in selected,
  // while the earlier press on Football must survive.
  form.offer(teams);
  expect(selectedTeams()).toEqual(['Basketball']);
});

test('what others have changed meanwhile stays', async () => {
  const form = await openForm('larkmoor-gym', ['7103']);
  // Changed after the form's installation was loaded, so the app still compares with the older
  // list. Basketball was not touched by the user, so saving must not bring it back.
  simulator.installation('larkmoor-gym').whitelistedTeamIds = ['7102'];
  press('Soccer', 'Save');
  await waitFor(() => expect(form.onComplete).toHaveBeenCalledTimes(1));
  expect(form.followedTeamIds()).toEqual(['7101', '7102']);
});

test('a selection that could not be saved stays, and can be saved again', async () => {
  const form = await openForm('larkmoor-gym', ['7103']);
  expect(screen.getByText(/your Indoor Veyra camera/)).toBeTruthy();
  press('Soccer');
  const endFailure = simulator.fail(500);
  press('Save');
  await screen.findByText('Unable to save changes, please try again.');
  expect(selectedTeams()).toEqual(['Soccer', 'Basketball']);
  expect(form.onComplete).not.toHaveBeenCalled();

  endFailure();
  // The second press meets a button that the first has disabled, so the form completes just once.
  press('Save', 'Save');
  expect(screen.queryByText('Unable to save changes, please try again.')).toBeNull();
  await waitFor(() => expect(form.onComplete).toHaveBeenCalledTimes(1));
  // The last one plays in the gym too, but the form didn't offer it.
  expect(form.followedTeamIds()).toEqual(['7101', '7103', '7104']);
});

test('the form stays busy until what follows the save is done', async () => {
  const form = await openForm('larkmoor-gym', ['7103']);
  // Will hold the promise's resolver, so that the test decides when the work after the save ends.
  let finish = () => {};
  form.onComplete.mockReturnValue(
    new Promise<void>(resolve => {
      finish = resolve;
    }),
  );
  press('Save');
  await waitFor(() => expect(form.onComplete).toHaveBeenCalled());
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  finish();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
});

/**
 * The installation must be loaded and made current before rendering, because the form is given no
 * id and shows nothing without an installation.
 */
async function openForm(installationId: string, selectedTeamIds: string[], offeredTeams = teams) {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  session.dispatch(setInstallationInStack(installationId));
  const onComplete = jest.fn();
  const form = (offered: typeof teams) => (
    <Provider store={session}>
      <SetSyncedTeamSchedules
        teams={offered}
        defaultSelectedTeamIds={selectedTeamIds}
        onComplete={onComplete}
      />
    </Provider>
  );
  render(form(offeredTeams));
  return {
    onComplete,
    // Renders the same tree with other teams, so the form keeps the user's choices.
    offer: (offered: typeof teams) => screen.rerender(form(offered)),
    // `toSorted` gives a copy, so the order of saving doesn't matter and the simulated list isn't
    // rearranged.
    followedTeamIds: () =>
      simulator.world.installations
        .find(installation => installation.installationId === installationId)
        ?.whitelistedTeamIds.toSorted(),
  };
}

function press(...labels: string[]) {
  for (const label of labels) fireEvent.press(screen.getByText(label));
}

/**
 * Names come in the order of `teams`, whatever the order of presses. A team that isn't on offer
 * has no checkbox and drops out.
 */
function selectedTeams() {
  return teams
    .map(({ teamName }) => teamName)
    .filter(name => screen.queryByRole('checkbox', { name, checked: true }));
}
