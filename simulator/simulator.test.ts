import { createCipheriv, createHash, createHmac, randomBytes } from 'node:crypto';
import { phone } from '@/platform/phone.web';
import { settings } from '@/settings';
import type { Failure } from './failures';
import { simulateServers } from './simulateServers';
import { percentUploaded } from './world/uploads';

const cloud = 'https://www.ostrel.example/api/v2';
const camera = 'http://192.168.4.1:8000';

const simulator = simulateServers();

const extension = '/harvo/publish-events/soccer-final/extend';
const extended = { minutes: 30, extendOverlappingPublishEvents: true };
const history = '/harvo/installations/larkmoor-gym/status';

describe('the cloud', () => {
  test('lets in whoever knows the password, and shows them their own installations', async () => {
    expect((await logIn('kick-off')).status).toBe(401);
    const { token } = await (await logIn('kick-off-1001')).json();

    const path = '/harvo/get-installations-for-user';
    expect((await send('GET', path, { token: 'made-up' })).status).toBe(401);
    const installations = await (await send('GET', path, { token })).json();
    expect(installations.map(({ name }: { name: string }) => name)).toEqual([
      'Larkmoor Gym',
      'Larkmoor Stadium',
      'Practice Field',
      'Larkmoor Kivo',
      'Away Game Kivo',
    ]);
    expect((await send('GET', '/harvo/installations/quillhaven-kivo', { token })).status).toBe(403);
  });

  test('keeps what it is told', async () => {
    const { token } = await (await logIn('kick-off-1001')).json();
    const path = '/harvo/installations/larkmoor-kivo';
    expect((await send('PUT', `${path}/name`, { token, body: { name: 'No such field' } })).status).toBe(400);
    expect((await send('PUT', `${path}/name`, { token, body: { Name: 'Kivo One' } })).status).toBe(200);
    expect(await (await send('GET', path, { token })).json()).toMatchObject({ name: 'Kivo One' });
  });

  test.each<[string, string, string, object | undefined, number]>([
    [
      'a switch turned the wrong way',
      'PUT',
      extension,
      { ...extended, extendOverlappingPublishEvents: false },
      400,
    ],
    ['a field left out', 'PUT', extension, { minutes: 30 }, 400],
    ['a field that nobody knows', 'PUT', extension, { ...extended, seconds: 5 }, 400],
    ['the fields it knows', 'PUT', extension, extended, 200],
    ['a key that nobody knows', 'GET', `${history}?count=2&page=1`, undefined, 400],
    ['a number without sense', 'GET', `${history}?count=-2`, undefined, 400],
    ['the keys it knows', 'GET', `${history}?count=2`, undefined, 200],
    [
      'a body where it expects none',
      'POST',
      '/harvo/installations/larkmoor-gym/initialize',
      { now: true },
      400,
    ],
  ])('given %s answers so: %s %s %j %i', async (_what, method, path, body, status) => {
    expect((await send(method, path, { token: 'session-of-1001', body })).status).toBe(status);
  });

  test('takes a picture only at its signed address, and its confirmation only after that', async () => {
    const { token } = await (await logIn('kick-off-1001')).json();
    const installation = '/harvo/installations/larkmoor-practice-field';
    const cameraId = 'larkmoor-practice-field-left';
    const credentials = `${installation}/stream-thumbnails/generate-upload-credentials`;
    const picture = { cameraId, streamType: 1, saveForActivation: true, fileExtension: 'jpg' };
    const { preSignedUrl } = await (await send('POST', credentials, { token, body: picture })).json();

    const put = (url: string, type: string) =>
      fetch(url, {
        method: 'PUT',
        headers: { 'x-amz-acl': 'public-read', 'Content-Type': type },
        body: new Blob(['picture']),
      });
    const confirm = () => {
      const body = new FormData();
      for (const [name, value] of Object.entries(picture)) body.append(name, String(value));
      const headers = { 'ostrel-authtoken': token };
      return fetch(`${cloud}${installation}/stream-thumbnails`, { method: 'POST', headers, body });
    };
    expect((await put(preSignedUrl.slice(0, -1), '')).status).toBe(403);
    expect((await put(preSignedUrl, 'image/jpeg')).status).toBe(403);
    expect((await confirm()).status).toBe(409);
    expect((await put(preSignedUrl, '')).status).toBe(200);
    expect((await confirm()).status).toBe(200);

    const { streamThumbnails } = await (await send('GET', installation, { token })).json();
    expect(await (await fetch(streamThumbnails[0].url)).text()).toBe('picture');
  });

  test.each<[Failure, number]>([
    [500, 500],
    ['notJson', 200],
  ])('fails as scripted (%s), where and as long as scripted', async (failure, status) => {
    const end = simulator.fail(failure, /authenticate$/);
    const failed = await logIn('kick-off-1001');
    expect(failed.status).toBe(status);
    if (failure === 'notJson') await expect(failed.json()).rejects.toThrow();
    expect((await fetch('https://www.ostrel.example/')).status).toBe(200);
    end();
    expect((await logIn('kick-off-1001')).status).toBe(200);
  });

  test.each<unknown>(['nonsense', 99, { slow: 3 }, undefined])('cannot fail with %j', failure => {
    expect(() => simulator.fail(failure as Failure)).toThrow('A failure is');
  });

  test('is out of reach without a network', async () => {
    const end = simulator.fail('offline');
    await expect(logIn('kick-off-1001')).rejects.toThrow();
    end();
    phone.network.isOnline = false;
    await expect(logIn('kick-off-1001')).rejects.toThrow();
  });
});

describe('a camera', () => {
  const installationId = 'larkmoor-kivo';
  const seconds = () => Math.floor(Date.now() / 1000);

  beforeEach(() => {
    phone.wifi.current = 'OSTREL-KIVO-7F3A19C2';
  });

  test('is silent until the phone joins its Wi-Fi', async () => {
    Object.assign(phone.wifi, { current: 'Home', leavingMs: 0 });
    let hasAnswered = false;
    const markAnswered = () => {
      hasAnswered = true;
    };
    ask('/status', tokenFor(installationId)).then(markAnswered, markAnswered);
    // Had the camera answered, it would have done so before these later requests end.
    simulator.fail(500, '/later');
    await ask('/later');
    await ask('/later');
    expect(hasAnswered).toBe(false);

    phone.wifi.current = 'OSTREL-KIVO-7F3A19C2';
    expect((await ask('/status', tokenFor(installationId))).status).toBe(200);
  });

  test.each<[string, () => string | undefined, number]>([
    ['lets in a fresh token', () => tokenFor(installationId), 200],
    ['refuses no token', () => undefined, 422],
    ['refuses a token for another camera', () => tokenFor('quillhaven-kivo'), 422],
    ['refuses another key', () => tokenFor(installationId, { key: `guessed${installationId}` }), 422],
    ['refuses an expired token', () => tokenFor(installationId, { iat: seconds() - 31 }), 422],
    ['refuses a token of the future', () => tokenFor(installationId, { iat: seconds() + 3600 }), 422],
    ['refuses another app', () => tokenFor(installationId, { iss: 'com.example.other' }), 422],
  ])('%s', async (_behaviour, createToken, status) => {
    expect((await ask('/is-alive', createToken())).status).toBe(status);
  });

  test('lets guests in as long as it is not installed', async () => {
    phone.wifi.current = settings.cameraSsid;
    expect((await ask('/is-alive')).headers.get('Identity')).toBe('device-token-of-larkmoor-practice-field');
    simulator.world.phoneStandsAt = 'larkmoor-gym';
    expect((await ask('/is-alive')).status).toBe(422);
  });

  test('with a wrong clock refuses good tokens until the app sets the time', async () => {
    const kivo = simulator.world.installations.find(
      installation => installation.installationId === installationId,
    );
    if (!kivo) throw new Error('No Kivo');
    kivo.camera.clockOffsetMs = -3600_000;
    expect((await ask('/status', tokenFor(installationId))).status).toBe(422);
    const body = { time: new Date().toISOString() };
    expect((await ask('/time', tokenFor(installationId), body)).status).toBe(200);
    expect((await ask('/status', tokenFor(installationId))).status).toBe(200);
  });

  test('tells the cloud of what it has recorded offline 10 s after it is online again', async () => {
    const { camera } = simulator.installation(installationId);
    const game = simulator.recording('soccer-final');
    let now = Date.now();
    const times = { startsAt: now - 7_200_000, stopsAt: now - 3_600_000 };
    Object.assign(game, { ...times, publishEventId: null, offlineEventId: 'offline' });
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
    const idAfter = async (seconds: number) => {
      now += seconds * 1000;
      await ask('/publish-events', tokenFor(installationId));
      return game.publishEventId;
    };
    camera.offlineSince = now;
    expect(await idAfter(60)).toBeNull();
    camera.offlineSince = null;
    expect(await idAfter(0)).toBeNull();
    expect(await idAfter(9)).toBeNull();
    expect(await idAfter(1)).toEqual(expect.any(String));
    expect(game.offlineEventId).toBe('offline');
    expect(percentUploaded(game)).toBe(0);
    now += 60_000;
    expect(percentUploaded(game)).toBe(6);
    clock.mockRestore();
  });

  test('joins a network with the right password, encrypted for this camera', async () => {
    const ssid = 'Café Touchline 5';
    const join = async (password: string) =>
      (await ask('/wireless-connections', tokenFor(installationId), { ssid, password })).json();

    expect(await join(encrypt('flat-white', 'quillhaven-kivo'))).toMatchObject({ success: false });
    expect(await join('flat-white')).toMatchObject({ success: false, data: { returnCode: 1 } });
    expect(await join(encrypt('espresso', installationId))).toMatchObject({
      success: false,
      data: { returnCode: 4, output: [expect.stringMatching(/^Passwords or encryption keys are required/)] },
    });
    expect(await join(encrypt('flat-white', installationId))).toMatchObject({
      success: true,
      data: { ssid },
    });
    const status = await (await ask('/status', tokenFor(installationId))).json();
    expect(status.wifiSsid).toBe(ssid);
  });
});

describe('the phone', () => {
  const kivoWifi = 'OSTREL-KIVO-7F3A19C2';
  const website = 'https://www.ostrel.example/';
  let answers: string[];

  beforeEach(() => {
    jest.useFakeTimers();
    answers = [];
  });
  afterEach(() => jest.useRealTimers());

  const request = (name: string, address = website, signal?: AbortSignal) =>
    fetch(address, { signal }).then(
      () => answers.push(name),
      () => answers.push(`${name} fails`),
    );
  const secondsPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

  test('is without any network for 3 s when it leaves a camera’s Wi-Fi', async () => {
    phone.wifi.current = kivoWifi;
    phone.wifi.current = 'Home';
    await request('at once');
    await secondsPass(2.9);
    await request('soon');
    await secondsPass(0.1);
    await request('later');
    expect(answers).toEqual(['at once fails', 'soon fails', 'later']);
  });

  test.each([
    ['an iPhone without mobile reception', 'ios', false, ['camera fails', 'camera', 'cloud fails']],
    ['an iPhone with mobile reception', 'ios', true, ['camera', 'camera', 'cloud']],
    ['an Android phone', 'android', true, ['camera', 'camera', 'cloud fails']],
  ] as const)('%s waits for its address on a camera’s Wi-Fi, or not', async (_phone, name, has, expected) => {
    phone.os.name = name;
    phone.network.hasMobileReception = has;
    Object.assign(phone.wifi, { current: kivoWifi, ssidForRequests: kivoWifi });
    await secondsPass(5);
    await request('camera', `${camera}/is-alive`);
    await secondsPass(1);
    await request('camera', `${camera}/is-alive`);
    await request('cloud');
    expect(answers).toEqual(expected);
  });

  test('with Android sends five requests at a time to one server, and those that are given up never', async () => {
    phone.os.name = 'android';
    simulator.fail({ slowMs: 4000 }, 'www.ostrel');
    for (const name of ['1', '2', '3', '4', '5', '6']) request(name);
    const impatient = new AbortController();
    request('7', website, impatient.signal);
    request('8');
    request('another server', 'https://app.vorn.example/');
    await secondsPass(1);
    impatient.abort();
    await secondsPass(3);
    expect(answers).toEqual(['another server', '7 fails', '1', '2', '3', '4', '5']);
    await secondsPass(4);
    expect(answers.slice(7)).toEqual(['6', '8']);
  });

  test.each([
    ['android', true],
    ['ios', false],
  ] as const)('with %s keeps pictures by their address: %p', async (name, keeps) => {
    phone.os.name = name;
    const stadium = 'https://storage.ostrel.example/installations/larkmoor-stadium/panorama';
    const look = async (address: string) =>
      (await fetch(address, { headers: { Accept: 'image/*' } })).arrayBuffer();
    const first = await look(stadium);
    await secondsPass(2);
    expect(Buffer.from(await look(stadium)).equals(Buffer.from(first))).toBe(keeps);
    expect(Buffer.from(await look(`${stadium}?v=2`)).equals(Buffer.from(first))).toBe(false);
  });

  test('halts the app some seconds after an iPhone was locked', async () => {
    const timers: string[] = [];
    setInterval(() => timers.push('every 4 s'), 4000);
    const dropped = setTimeout(() => timers.push('dropped'), 9000);
    setTimeout(() => {
      timers.push('after 8 s');
      clearTimeout(dropped);
    }, 8000);
    simulator.fail({ slowMs: 6000 });
    request('slow');
    phone.foreground.state = 'background';
    await secondsPass(60);
    expect([...timers, ...answers]).toEqual(['every 4 s']);

    phone.foreground.state = 'active';
    await secondsPass(0);
    expect(timers).toEqual(['every 4 s', 'every 4 s', 'after 8 s']);
    expect(answers).toEqual(['slow fails']);
  });
});

function logIn(password: string) {
  return send('POST', '/authenticate', { body: { username: 'coach@larkmoor.example', password } });
}

function send(method: string, path: string, { token, body }: { token?: string; body?: object }) {
  return fetch(cloud + path, {
    method,
    headers: { 'Content-Type': 'application/json', ...(token && { 'ostrel-authtoken': token }) },
    body: body && JSON.stringify(body),
  });
}

function ask(path: string, token?: string, body?: object) {
  return fetch(camera + path, {
    method: body ? 'POST' : 'GET',
    headers: {
      'Content-Type': 'application/json',
      'ostrel-device-authtoken': '',
      ...(token && { Authorization: `Bearer ${token}` }),
    },
    body: body && JSON.stringify(body),
  });
}

function tokenFor(
  installationId: string,
  {
    key = settings.cameraTokenKey + installationId,
    iat = Math.floor(Date.now() / 1000),
    iss = 'com.ostrel.veyra',
  } = {},
) {
  const signed = [
    { alg: 'HS256', typ: 'JWT' },
    { exp: iat + 30, iat, iss, sub: installationId },
  ]
    .map(part => Buffer.from(JSON.stringify(part)).toString('base64url'))
    .join('.');
  return `${signed}.${createHmac('sha256', key).update(signed).digest('base64url')}`;
}

/** As `openssl enc -aes-256-cbc -md md5 -salt -a` does. */
function encrypt(password: string, installationId: string) {
  const passphrase = Buffer.from(settings.cameraWifiPasswordKey + installationId).toString('base64');
  const salt = randomBytes(8);
  const hash = (...parts: (Buffer | string)[]) =>
    createHash('md5')
      .update(Buffer.concat(parts.map(part => Buffer.from(part))))
      .digest();
  const first = hash(passphrase, salt);
  const second = hash(first, passphrase, salt);
  const cipher = createCipheriv(
    'aes-256-cbc',
    Buffer.concat([first, second]),
    hash(second, passphrase, salt),
  );
  return Buffer.concat([Buffer.from('Salted__'), salt, cipher.update(password), cipher.final()]).toString(
    'base64',
  );
}
