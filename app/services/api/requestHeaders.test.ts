/*
 * Compares the complete header set that `HeaderBuilder` returns for cloud and camera requests. The
 * cases vary two base requests, one for each kind of server, and each case overrides only the
 * fields that its rule is about.
 */
import { phone } from '@/platform/phone.web';
import { HeaderBuilder } from './requestHeaders';

beforeEach(() => phone.reset());

const request = {
  url: 'https://www.ostrel.example/api/v2/harvo',
  isDeviceUrl: false,
  isGuest: false,
  sendingNonJSON: false,
  skipContent: false,
};
/**
 * Inherits the flags of `request`; the installation id is what the guest case takes away again.
 */
const toCamera = {
  ...request,
  url: 'http://192.168.4.1:8000/status',
  isDeviceUrl: true,
  installationId: 'north',
};

const json = 'application/json';
/**
 * The last two parts follow the system name and API level that the test sets on the phone.
 */
const agent = 'com.ostrel.veyra/3.40.0/android/33';

// Each row holds the rule, the request and all the headers expected, so a header that should have
// been dropped fails the comparison too.
test.each<[string, Parameters<typeof HeaderBuilder>[0], Record<string, string>]>([
  [
    'the cloud gets the login token',
    { ...request, authToken: 'anna' },
    { Accept: json, 'Content-Type': json, 'User-Agent': agent, 'ostrel-authtoken': 'anna' },
  ],
  [
    'a request without a JSON body names no type of content',
    { ...request, authToken: 'anna', sendingNonJSON: true },
    { Accept: json, 'User-Agent': agent, 'ostrel-authtoken': 'anna' },
  ],
  [
    'a request whose reply nobody parses asks for no type of content',
    { ...request, authToken: 'anna', skipContent: true },
    { 'Content-Type': json, 'User-Agent': agent, 'ostrel-authtoken': 'anna' },
  ],
  [
    'a camera gets a signed token, and an empty device token when there is none',
    { ...toCamera, sendingNonJSON: true },
    {
      Accept: json,
      'User-Agent': agent,
      'ostrel-device-authtoken': '',
      Authorization: expect.stringMatching(/^Bearer [\w-]+\.[\w-]+\.[\w-]+$/),
    },
  ],
  [
    'a guest gets along without a signed token',
    { ...toCamera, authToken: 'camera', isGuest: true, installationId: undefined },
    { Accept: json, 'Content-Type': json, 'User-Agent': agent, 'ostrel-device-authtoken': 'camera' },
  ],
])('%s', (_rule, given, headers) => {
  // Must precede the call below, since the system's name and version are read while the headers
  // are built.
  Object.assign(phone.os, { name: 'android', apiLevel: 33 });
  expect(HeaderBuilder(given)).toEqual(headers);
});
