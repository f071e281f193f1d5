/*
 * Follows an administrator from the list of cameras to the one with errors, through sharing its
 * issues, and back to the list. What was shared is read from the simulated phone.
 */
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('an administrator opens the camera that needs help, shares its issues and comes back', async () => {
  const walkthroughs = { '1002': { getting_started: true, practice_mode: true, camera_controls: true } };
  const page = await app.open('', savedLogin('1002', 'session-of-1002', { walkthroughs }));
  // A locator searches anew at each use, so the same one finds the card again after the way back.
  const cameraInTrouble = page.getByRole('button', { name: /Quillhaven Stadium.*Camera Errors/ });
  await cameraInTrouble.click();

  await page.getByText('Port 443 is blocked').waitFor();
  await page.getByRole('button', { name: 'Share Issues' }).click();
  const shared = await page.evaluate(() => globalThis.phone.opener.shared);
  // The array has to match in length too: exactly one share is expected.
  expect(shared).toMatchObject([
    { message: expect.stringContaining('Port 443 is blocked: Open port 443 for the camera.') },
  ]);

  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Camera Issues' }).waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await cameraInTrouble.waitFor();
});
