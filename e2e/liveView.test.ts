/*
 * Checks the live pictures of a camera's two sensors in the simulated app: that they move, that
 * their frames fit them on a wide screen, that the preview ends when the user leaves, and that it
 * recovers from lost packets. Both tests go from the camera's home to the page for checking the
 * angle, and judge the `video` elements themselves rather than a text beside them.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('a camera shows what its two sensors see, for as long as somebody looks', async () => {
  const page = await openCamera();
  await checkAngle(page);
  await page.setViewportSize({ width: 844, height: 390 });
  // A picture of 16 to 9 has the ratio 1.78. A frame of 320 by 180 passes, while one of 320 by
  // 200, with 1.6, is off by more than 0.05.
  await waitForWholePictures(page);
  await page.getByRole('button', { name: 'Back' }).click();
  // Asks the simulated camera, not the screen: leaving the page must also end the preview on the
  // camera's side.
  await page.waitForFunction(() => !globalThis.simulator.installation('larkmoor-kivo').camera.isPreviewing);
});

test('pictures that break off come back by themselves', async () => {
  const page = await openCamera();
  const protocol = await page.context().newCDPSession(page);
  const losePackets = (packetLoss: number) =>
    protocol.send('Network.emulateNetworkConditions', {
      offline: false,
      // Connections that are made without any condition escape the later ones.
      latency: 1,
      downloadThroughput: -1,
      uploadThroughput: -1,
      packetLoss,
    });
  // Zero loss changes nothing to be seen, but the conditions have to be in force before
  // `checkAngle` makes the connections. Otherwise the total loss below wouldn't reach them.
  await losePackets(0);
  await checkAngle(page);

  await losePackets(100);
  await page.getByText('Loading video preview').waitFor();
  await losePackets(0);
  await waitForMovingPictures(page);
});

async function openCamera() {
  const preferences = { viewedKivoOnboardingAt: 1, viewedKivoNotificationsPrompt: 1 };
  const page = await app.open('', savedLogin('1001', 'session-of-1001', { preferences }));
  await page.getByText('Larkmoor Kivo').click();
  await page.getByTestId('record-tab-view').waitFor();
  return page;
}

async function checkAngle(page: Page) {
  await page.evaluate(() => globalThis.navigate('installation/install/camera_positioning_verify_kivo_angle'));
  await waitForMovingPictures(page);
}

/** The corners that the user looks for lie near the edges, so each frame has the shape of its picture. */
const waitForWholePictures = (page: Page) =>
  page.waitForFunction(() =>
    [...document.querySelectorAll('video')].every(
      ({ clientWidth, clientHeight, videoWidth, videoHeight }) =>
        Math.abs(clientWidth / clientHeight - videoWidth / videoHeight) < 0.05,
    ),
  );

async function waitForMovingPictures(page: Page) {
  await page.getByTestId('verify-kivo-angle').waitFor();
  // Times are compared with this snapshot, so a picture that stands still at 3.2 seconds doesn't
  // count as moving. Where there was no video yet, the `?? 0` below asks for a time after 0.
  const before = await page.evaluate(() =>
    [...document.querySelectorAll('video')].map(video => video.currentTime),
  );
  await page.waitForFunction(before => {
    const videos = [...document.querySelectorAll('video')];
    // A video's time begins with its first picture, and passes with the next ones.
    return (
      videos.length === 2 &&
      videos.every((video, side) => video.videoWidth > 0 && video.currentTime > (before[side] ?? 0))
    );
  }, before);
}
