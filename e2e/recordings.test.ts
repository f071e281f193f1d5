/*
 * Creates, changes and deletes recordings of the gym's camera as a coach, including the ways on
 * which the cloud refuses something. Each test starts from the list of cameras, reaches a form by
 * taps or by a notification, and mostly compares the result with the simulated world, since a
 * message on the screen alone doesn't prove what was saved. Failures are switched on just before
 * the step that should meet them.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

/**
 * The key is a user's id and must be the one that `openCameras` logs in with.
 */
const walkthroughs = { '1001': { getting_started: true, practice_mode: true, camera_controls: true } };

async function openCameras() {
  const page = await app.open('', savedLogin('1001', 'session-of-1001', { walkthroughs }));
  await page.getByText('Larkmoor Gym').waitFor();
  return page;
}

/** A coach in the gym, where the basketball team's game is being recorded. */
async function openNewRecording() {
  const page = await openCameras();
  await page.getByText('Larkmoor Gym').click();
  await page.getByRole('button', { name: 'New Recording' }).click();
  return page;
}

/**
 * Gives a copy of the recording from the simulated world, or `undefined` as long as none has this
 * name. The second test relies on that to show that nothing was created too early.
 */
const newRecording = (page: Page) =>
  page.evaluate(() =>
    globalThis.simulator.world.recordings.find(
      ({ publishEventName }) => publishEventName === 'Larkmoor Gym Recording',
    ),
  );

test('a coach starts a recording with a livestream', async () => {
  const page = await openNewRecording();
  await page.getByTestId('livestream-selector').getByRole('button').click();
  await page.getByRole('switch', { name: 'Livestream This Event' }).click();
  await page.getByRole('radio', { name: 'Larkmoor TV' }).click();
  await page.getByTestId('livestream-selector-back-button').click();
  // Back on the form, the choice must have been taken over before the recording is added.
  await page.getByTestId('livestream-selector').getByText('Larkmoor TV').waitFor();

  await page.getByRole('button', { name: 'Add New Recording' }).click();
  await page.getByText('New Recording Created').waitFor();
  await page.getByRole('button', { name: 'New Recording' }).waitFor();
  // An array inside `toMatchObject` must have the same length, so a second livestream would fail
  // here, while further fields of the one are allowed.
  expect(await newRecording(page)).toMatchObject({ restreams: [{ authenticationId: 'larkmoor-tv' }] });
});

test('when another team has the camera, a coach can think again, and record all the same', async () => {
  const page = await openNewRecording();
  // The gym is taken by the basketball team, so choosing the football team is what brings up the
  // question after "Add New Recording".
  await page.getByTestId('home-team-select').click();
  await page.getByRole('radio', { name: 'Varsity Football' }).click();
  // A locator looks for its button anew at each click, so it can be used again after the question
  // has been closed.
  const addButton = page.getByRole('button', { name: 'Add New Recording' });

  await addButton.click();
  await page.getByRole('button', { name: 'Edit New Event' }).click();
  // The switch belongs to the form. Waiting for it makes sure that the question has been answered
  // before the world is searched for a recording.
  await page.getByRole('switch', { name: 'Start Now' }).waitFor();
  expect(await newRecording(page)).toBeUndefined();

  await addButton.click();
  await page.getByRole('button', { name: 'Add New Event' }).click();
  await page.getByText('New Recording Created').waitFor();
  // The team chosen before the first attempt must have survived the return to the form.
  expect(await newRecording(page)).toMatchObject({ teamId: '7102' });
});

test('a new title leaves a running livestream alone, also while its account can’t be loaded', async () => {
  const page = await openCameras();
  const livestreams = () =>
    page.evaluate(() => structuredClone(globalThis.simulator.recording('basketball-rivals').restreams));
  // Read before anything is changed, as the measure for the comparison at the end. Each call
  // fetches a separate copy, so a later change in the page can't alter this one.
  const running = await livestreams();
  await page.evaluate(() => {
    // The schedule would name it.
    globalThis.simulator.recording('basketball-rivals').game = null;
    globalThis.simulator.fail(503, 'livestreaming/destinationauthentication');
  });

  // The camera's home asks for the accounts, and then the form.
  await page.getByText('Larkmoor Gym').click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await tapNotification(page, 'basketball-rivals');
  // The second Cancel is for the form's own request, which fails like the one from the camera's
  // home.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('textbox', { name: 'Title of Recording' }).fill('Overtime');
  await page.getByRole('button', { name: 'Update Recording' }).click();

  await page.getByText('Event Updated').waitFor();
  expect(
    await page.evaluate(() => globalThis.simulator.recording('basketball-rivals').publishEventName),
  ).toBe('Overtime');
  // The accounts never arrived in the form, so saving the title must not have emptied or replaced
  // the livestreams.
  expect(await livestreams()).toEqual(running);
});

test('a notification leads to the recording, which can be deleted, at the second attempt too', async () => {
  const page = await openCameras();
  await tapNotification(page, 'basketball-practice');
  const askToDelete = page.getByRole('button', { name: 'Delete Practice Recording' });
  // Without `exact`, "Delete" would also match "Delete Practice Recording", and the click would
  // fail because two buttons fit.
  const agree = page.getByRole('button', { name: 'Delete', exact: true });

  // The `$` limits the failure to addresses that end with this recording, so the list and other
  // recordings can still be loaded.
  await page.evaluate(() => globalThis.simulator.fail(500, /publish-events\/basketball-practice$/));
  await askToDelete.click();
  await agree.click();
  await page.getByText('Unable to save changes, please try again.').waitFor();

  // The failure isn't limited to one request, so it has to be ended before the second attempt.
  await page.evaluate(() => globalThis.simulator.endFailures());
  await askToDelete.click();
  await agree.click();
  await page.getByText('Basketball practice deleted').waitFor();
  // The camera of the recording was opened on the way.
  await page.getByRole('button', { name: 'New Recording' }).waitFor();
});

/** One that says that another team wants the gym as well. */
async function tapNotification(page: Page, publishEventId: string) {
  // The function runs in the page and can't see the test's variables, so the id is handed over as
  // an argument.
  await page.evaluate(id => {
    // The notification carries its details as a JSON text inside the payload, not as an object.
    const data = JSON.stringify({ installationId: 'larkmoor-gym', publishEventId: id });
    globalThis.phone.push.deliver({
      userInteraction: true,
      _data: { notificationType: 'VeyraOverlappingPublishEvent', data },
      _alert: { title: 'Overlapping Event' },
    });
  }, publishEventId);
}
