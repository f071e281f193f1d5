/*
 * Checks which failures pass as iOS withholding the local network, and what text two of the error
 * classes build. The phone is reset before each test, because the platform cases change its system
 * name.
 */
import { phone } from '@/platform/phone.web';
import { errorResult, networkErrorResult } from './ApiResult';
import { isLocalNetworkErrorIOS, RejectedJwtError, WifiDisabledAndroid } from './errorTypes';

beforeEach(() => phone.reset());

// The last row runs on iOS as well, so there the error itself has to turn the answer to false.
test.each([
  ['ios', 'a failure at once', networkErrorResult(), true],
  ['android', 'a failure at once', networkErrorResult(), false],
  ['ios', 'another bad request', errorResult('No response from the url'), false],
] as const)('on %s, %s may mean that the local network is not allowed', (name, _failure, result, isMeant) => {
  phone.os.name = name;
  expect(isLocalNetworkErrorIOS(result.error)).toBe(isMeant);
});

test('errors say what is known', () => {
  expect(new WifiDisabledAndroid().message).toBe('WiFi is not enabled on this device');
  expect(new WifiDisabledAndroid('Off').message).toBe('Off');
  const rejected =
    'The remote server returned an error: (422) Unprocessable Entity when trying to verify the JWT token!';
  expect(new RejectedJwtError('expired', { installationId: '<unknown>', status: 422 }).message).toBe(
    `${rejected},details=expired,installationId=<unknown>,status=422`,
  );
  // With no details the joined pairs are empty, so the text ends with the comma that would precede
  // them.
  expect(new RejectedJwtError().message).toBe(`${rejected},details=<none>,`);
});
