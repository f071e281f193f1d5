/*
 * Runs the actions of the new recording form against simulated servers and checks what ends up in
 * the state. Each test opens a camera, begins a form through openForm and dispatches further
 * actions. The clock is a fake one, so nothing that waits for an answer or for another attempt
 * moves on until settle advances it. An expectation about angles therefore comes after a settle.
 */
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { simulateServers } from '@/simulator/simulateServers';
import {
  clearNewRecording,
  createNewRecording,
  setOpponentTeamAndNameOnNewRecording,
  setTeamOnNewRecording,
  setTypeOnNewRecording,
} from './newRecordingActions';
import { openCamera, settle } from './openCamera.fixture';

const simulator = simulateServers();
const { Game, Practice } = PublishEventType;

const soccer = '7101';
const basketball = '7103';
const northgate = { teamId: '8103', teamName: 'Varsity Boys Basketball', teamSchoolName: 'Northgate High' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function openForm(installationId = 'larkmoor-gym', preferredTeamId?: string) {
  const session = await openCamera(installationId);
  session.dispatch(createNewRecording(installationId, preferredTeamId));
  await settle();
  return {
    ...session,
    // Functions rather than values, so that each call reads the state as it is then, not as it was
    // when the form opened.
    form: () => session.getState().newRecording,
    angles: () => session.getState().newRecording.recordingStreams.map(({ name }) => name),
  };
}

// In the third case team 7104 is not among the teams the coach manages, so the preference is
// dropped and the first managed team, 7103, is taken.
test.each([
  ['a fixed camera', 'larkmoor-gym', undefined, Practice, 60, basketball],
  ['a fixed camera, for the team last used', 'larkmoor-gym', soccer, Practice, 60, soccer],
  ['a fixed camera, for a team that isn’t the coach’s', 'larkmoor-gym', '7104', Practice, 60, basketball],
  ['a portable camera', 'larkmoor-kivo', undefined, Game, 150, soccer],
])('%s opens a form that can be saved at once', async (_which, id, preferred, type, minutes, teamId) => {
  const { form, angles } = await openForm(id, preferred);
  expect(form()).toMatchObject({
    installationId: id,
    publishEventName: `${simulator.installation(id).name} Recording`,
    publishEventType: type,
    lengthInMinutes: minutes,
    selectedTeamId: teamId,
    startDateTime: null,
  });
  expect(angles()).toContain('Tactical');
});

// In the second case the preferred team is one where the user only plays. It is filtered out
// before the preference is looked at, so soccer still wins.
test.each([
  ['a fixed camera', 'larkmoor-gym', undefined],
  ['a fixed camera, after a form for the other team', 'larkmoor-gym', basketball],
  ['a portable camera', 'larkmoor-kivo', undefined],
])('who coaches one team and plays in another begins with the first: %s', async (_which, id, preferred) => {
  const [coach] = simulator.world.people;
  const [girlsSoccer] = simulator.world.teams;
  if (!coach || !girlsSoccer) throw new Error('Nobody plays');
  simulator.world.teams.push({ ...girlsSoccer, teamId: 'jv', teamName: 'JV Girls Soccer' });
  // The coached team stands last, so simply taking the first role would fail the test. The roles
  // must be set before openForm, which loads the user.
  coach.teamRoles = [
    { teamId: 'jv', userRoles: ['Participant'] },
    { teamId: basketball, userRoles: ['Participant'] },
    { teamId: soccer, userRoles: ['Coach'] },
  ];
  const { form } = await openForm(id, preferred);
  expect(form().selectedTeamId).toBe(soccer);
  expect(form().teams[0]?.teamId).toBe(soccer);
});

test('another team has another opponent, and its own length', async () => {
  const { dispatch, form, angles } = await openForm();
  dispatch(setTypeOnNewRecording(Game));
  dispatch(setOpponentTeamAndNameOnNewRecording(northgate));
  expect(form()).toMatchObject({
    lengthInMinutes: 150,
    publishEventName: "Larkmoor High vs Northgate High Boys' Varsity Basketball",
    selectedOpponent: northgate,
  });

  dispatch(setTeamOnNewRecording('7102'));
  await settle();
  expect(form()).toMatchObject({
    lengthInMinutes: 180,
    publishEventName: 'Larkmoor Gym Recording',
    selectedOpponent: null,
  });
  dispatch(setTeamOnNewRecording(soccer));
  await settle();
  expect(angles()).toContain('Extra Wide Tactical');
});

test('the angles of a practice never get under a game, however slow or silent the cloud is', async () => {
  const { dispatch, angles } = await openForm();
  const practice = angles();
  expect(practice.length).toBeGreaterThan(2);

  // Only the practice request is slow. Its answer comes after 3000 ms, when the form has long been
  // a game, and settling for 4000 ms makes sure that it has come.
  simulator.fail({ slowMs: 3000 }, `${basketball}/${Practice}`);
  dispatch(setTypeOnNewRecording(Practice));
  dispatch(setTypeOnNewRecording(Game));
  await settle(4000);
  expect(angles()).toEqual(['Tactical', 'Panoramic']);

  simulator.endFailures();
  dispatch(setTypeOnNewRecording(Practice));
  await settle();
  expect(angles()).toEqual(practice);
  const endFailure = simulator.fail(500, 'get-available-streams');
  dispatch(setTypeOnNewRecording(Game));
  await settle();
  // Empty rather than the practice's angles: the list is cleared before asking, so a failure
  // leaves nothing behind.
  expect(angles()).toEqual([]);
  endFailure();
  await settle(2000);
  expect(angles()).toEqual(['Tactical', 'Panoramic']);
});

test('nobody goes on asking for the angles of a form that was closed', async () => {
  simulator.fail(500, 'get-available-streams');
  const { dispatch } = await openForm();
  const fetch = jest.spyOn(globalThis, 'fetch');
  await settle(2000);
  // Shows that attempts were still being made before the form closed. Without this the last
  // expectation could pass for nothing.
  expect(fetch).toHaveBeenCalled();
  dispatch(clearNewRecording());
  fetch.mockClear();
  await settle(60_000);
  expect(fetch).not.toHaveBeenCalled();
  fetch.mockRestore();
});
