/*
 * Compares both ways of signing with known results. The clock stands still because the time enters
 * the signature, and a fixed signer supplies the rest.
 */
import { presignAddress, signPost } from './awsSignature';

/**
 * The token holds '+', '/' and '=', which must be encoded in an address but stay as they are in a
 * header.
 */
const signer = {
  region: 'us-east-1',
  credentials: { accessKey: 'AKID', secretKey: 'secret', sessionToken: 'a+b/=', expiresAt: '' },
};

// The signatures were made by Amazon's own library.
beforeEach(() => jest.useFakeTimers({ now: Date.parse('2015-08-30T12:36:00Z') }));
afterEach(() => jest.useRealTimers());

// The second case has all five characters that `encodeURIComponent` leaves alone, and gives its
// names out of order, so encoding and sorting both count.
test.each([
  [{ 'X-Amz-ClientId': 'x y' }, '81fb8e562457698984d9469713c9f37470f33712c08d3dfd980157bde51cece4'],
  [
    {
      'X-Amz-ClientId': "it's (a) *1*!",
      'X-Amz-ChannelARN': 'arn:aws:kinesisvideo:us-east-1:1:channel/veyra/1',
    },
    '47e53bfa56e5f6afe43a7ff953de2d2ac713583ff68ed5e3be50c375c4f90b9f',
  ],
])('an address with %j is signed', (parameters, signature) => {
  const address = new URL(presignAddress(signer, 'wss://h.example', parameters));
  expect(`${address.origin}${address.pathname}`).toBe('wss://h.example/');
  // `searchParams` decodes the values and the comparison ignores their order, so the signature
  // alone vouches for the exact spelling.
  expect(Object.fromEntries(address.searchParams)).toEqual({
    ...parameters,
    'X-Amz-Algorithm': 'AWS4-HMAC-SHA256',
    'X-Amz-Credential': 'AKID/20150830/us-east-1/kinesisvideo/aws4_request',
    'X-Amz-Date': '20150830T123600Z',
    'X-Amz-Expires': '299',
    'X-Amz-Security-Token': 'a+b/=',
    'X-Amz-SignedHeaders': 'host',
    'X-Amz-Signature': signature,
  });
});

test('a request is signed in its headers', () => {
  // `host` is among the signed names, yet missing from the headers returned.
  expect(signPost(signer, 'h.example', '/describeSignalingChannel', '{"ChannelName":"a"}')).toEqual({
    'content-type': 'application/json',
    'x-amz-date': '20150830T123600Z',
    'x-amz-security-token': 'a+b/=',
    authorization:
      'AWS4-HMAC-SHA256 Credential=AKID/20150830/us-east-1/kinesisvideo/aws4_request, ' +
      'SignedHeaders=content-type;host;x-amz-date;x-amz-security-token, ' +
      'Signature=50b509b4f53cfa73deddf6a5fd8f96f603407d2a999a943a52304c49cdf6d13e',
  });
});
