import { CameraEndpoint, isCameraUrl } from './cameraEndpoints';

const { CAMERA_RTMP_TACTICAL, ...requests } = CameraEndpoint;

test('every request to the camera counts as one', () => {
  const urls = Object.values(requests);
  expect(urls).toHaveLength(20);
  expect(urls.filter(url => !isCameraUrl(url))).toEqual([]);
});

test.each([
  ['https://192.168.4.1', true],
  [`${CameraEndpoint.CAMERA_WIRELESS_CONNECTIONS}/Caf%C3%A9%20(2)`, true],
  [CAMERA_RTMP_TACTICAL, false],
  ['https://www.ostrel.example/api/v2', false],
  ['http://192.168.4.1:8000/status?a=1,2', false],
  ['http://192.168.4.1:8000/status\n', false],
  // The camera's token must not go to any of these hosts.
  ['http://192.168.4.10/', false],
  ['http://192.168.4.1.example.com/', false],
  ['http://192.168.4.1@example.com/', false],
  ['http://192.168.4.1:8000@example.com/', false],
  ['http://192x168.4.1/', false],
  ['https://example.com/?http://192.168.4.1/', false],
])('%j is a request to the camera: %s', (url, isCamera) => {
  expect(isCameraUrl(url)).toBe(isCamera);
});
