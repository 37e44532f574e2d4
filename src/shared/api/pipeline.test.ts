/*
 * Sends real operations through the client and its interceptors, with `fakeCloud` in place of the
 * network. The setup installs the token, environment and header interceptors anew for each test,
 * around a token and a `logout` that the tests can watch. A renewal travels through the same
 * client, so it is answered by the same fake and stands in the same list of sent requests. Signing
 * out is played by `resetSessionDomainStores`, coming back to the app by `comeBack`.
 */
import axios from 'axios';
import {AppState} from 'react-native';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {
  authApi,
  BASE_PATH,
  deviceApi,
  environmentInterceptor,
  headersInterceptor,
  isTemporary,
  roomApi,
  tokenInterceptor,
} from '.';
import {fakeCloud} from './fake-cloud';
import {httpClient} from './http-client';

/**
 * Calls the listeners that the mock has recorded. Clearing that mock would leave nobody to tell.
 */
const comeBack = () => {
  for (const [, become] of jest.mocked(AppState.addEventListener).mock.calls) become('active');
};

let token: string | undefined;
const logout = jest.fn();

const newTokens = {accessToken: 'new', refreshToken: 'r', logoutToken: 'l'};

/**
 * The token changes only once the renewal is answered; if it fails, the old one stays.
 */
const refreshTokens = async () => {
  const {data} = await authApi.postV1Refresh({createRefreshModelRequest: {refreshToken: 'r'}});
  token = data.accessToken;
  return data;
};

beforeEach(() => {
  token = 'old';
  logout.mockClear();
  tokenInterceptor({getAccessToken: async () => ({accessToken: token}), refreshTokens, logout});
  environmentInterceptor({urlResolver: url => url.replace(BASE_PATH, 'https://test')});
  headersInterceptor();
});

/** Takes only the new token, and gives it for any refresh token. */
const strictCloud = () =>
  fakeCloud(({request, headers}) => {
    // Comes before the check of the token, or a renewal sent with the old one would be refused as
    // well.
    if (request.endsWith('/v1/refresh')) return {data: newTokens};
    return headers.Authorization === 'Bearer new' ? {data: {devices: []}} : {status: 401};
  });

test('a request leaves for the current environment with the token and the common headers', async () => {
  const sent = fakeCloud(() => ({data: {devices: []}}));
  await deviceApi.getV1Devices({xPlatform: 'IOS'});
  expect(sent[0]?.request).toBe('GET https://test/v1/devices');
  expect(sent[0]?.headers).toMatchObject({
    Authorization: 'Bearer old',
    'Accept-Language': 'ru_RU',
    'Content-Type': 'application/json',
    'X-Device-Id': 'Browser',
    'X-Platform': 'IOS',
    'X-App-Name': 'OVN',
  });
});

test('a request that brings a token of its own keeps it', async () => {
  const sent = fakeCloud();
  await deviceApi.deleteV1Devices({id: '1'}, {headers: {Authorization: 'Bearer own'}});
  expect(sent[0]?.headers.Authorization).toBe('Bearer own');
});

test('no other host ever sees the token', async () => {
  const sent = fakeCloud();
  await httpClient.get('https://pictures.example/a.png');
  // This address begins with the text of `BASE_PATH` but names another host: comparing the
  // beginning alone would give the token away.
  await httpClient.get(`${BASE_PATH}.example/a.png`);
  expect(sent.map(({headers}) => headers.Authorization)).toEqual([undefined, undefined]);
});

test.each([
  ['a web page', '\n<h1>Sign in to the hotel</h1>'],
  ['nothing', ''],
  ['null', null],
  ['a list of null', {devices: [null]}],
])('%s in place of the answer is a failure of the cloud', async (_what, data) => {
  // No status is given, so the fake answers 200; the 500 that the caller sees comes from the check
  // of the body.
  fakeCloud(() => ({data}));
  await expect(deviceApi.getV1Devices()).rejects.toMatchObject({response: {status: 500}});
});

test.each([
  [29_999, 'in front', 'ERR_NETWORK'],
  [30_000, 'in front', 'ECONNABORTED'],
  [30_000, 'in the pocket', 'ERR_NETWORK'],
])('a line that is lost after %i ms %s is told as %s', async (passed, where, code) => {
  const began = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(began);
  fakeCloud(() => {
    // The clock moves while the request is under way. The limit is the client's timeout of 30 000
    // ms: at 29 999 the loss stays ERR_NETWORK, at 30 000 it is told as ECONNABORTED, unless the
    // app came back to the front meanwhile.
    clock.mockReturnValue(began + passed);
    if (where === 'in the pocket') comeBack();
    return 'none';
  });
  await expect(deviceApi.getV1Devices()).rejects.toMatchObject({code});
  clock.mockRestore();
});

test('a text is a success where only that counts, a web page is none', async () => {
  fakeCloud(() => ({data: 'OK'}));
  expect((await deviceApi.deleteV1Devices({id: '1'})).status).toBe(200);
  fakeCloud(() => ({data: '<p>Sign in'}));
  await expect(deviceApi.deleteV1Devices({id: '1'})).rejects.toMatchObject({response: {status: 500}});
});

test('requests refused together cost one renewal and then succeed', async () => {
  const sent = strictCloud();
  await Promise.all([
    deviceApi.getV1Devices(),
    deviceApi.getV1Models(),
    roomApi.deleteV1RoomsRoomId({roomId: '1'}),
  ]);
  // Three refusals, one renewal, three repeats. The order counts too: the devices, asked for
  // first, are repeated last.
  expect(sent.map(({request}) => request.replace('https://test/v1/', ''))).toEqual([
    'GET devices',
    'GET models',
    'DELETE rooms/1',
    'POST refresh',
    'GET models',
    'DELETE rooms/1',
    'GET devices',
  ]);
});

test('a cloud that refuses the renewal too ends the session', async () => {
  // The renewal gets the 401 as well, which is no passing trouble, so `logout` is called.
  fakeCloud(() => ({status: 401}));
  await expect(deviceApi.getV1Devices()).rejects.toMatchObject({response: {status: 401}});
  expect(logout).toHaveBeenCalledTimes(1);
});

test('a refusal to somebody who signs in or up ends nothing: what was typed and confirmed so far stays', async () => {
  const sent = fakeCloud(() => ({status: 401}));
  const createCompletionRequest = {password: 'new', recoveryToken: 'r'};
  const completion = authApi.postV1AccessRecoveryCompletion({createCompletionRequest});
  await expect(completion).rejects.toMatchObject({response: {status: 401}});
  // One request sent means that neither a renewal nor a repeat followed the 401.
  expect([sent.length, logout.mock.calls.length]).toEqual([1, 0]);
});

test.each(['none', 'late', {status: 500}, {status: 418}, {status: 429}] as const)(
  'a renewal that meets a cloud in trouble keeps the session',
  async trouble => {
    // Only the renewal meets the trouble; the reading itself is refused with 401, which is what
    // sets the renewal off.
    fakeCloud(({request}) => (request.endsWith('/v1/refresh') ? trouble : {status: 401}));
    await expect(deviceApi.getV1Devices()).rejects.toThrow();
    expect(logout).not.toHaveBeenCalled();
  },
);

test('whoever comes back after an outage of the renewal has the first reading answered', async () => {
  let isWell = false;
  fakeCloud(({request, headers}) => {
    if (request.endsWith('/v1/refresh')) return isWell ? {data: newTokens} : {status: 503};
    return headers.Authorization === 'Bearer new' ? {data: {devices: []}} : {status: 401};
  });
  // Turns success and failure alike into a status. During the outage that is the 503 of the
  // renewal, not the 401 of the reading.
  const read = () =>
    deviceApi.getV1Devices().then(
      ({status}) => status,
      failure => failure.response.status,
    );
  const during = [await read(), await read(), await read()];
  isWell = true;
  // The cloud would grant new tokens by now, so a 503 here shows that no renewal was sent: after
  // failures there is a pause. Coming back to the app ends it, even for a reading that began just
  // before.
  const inPause = await read();
  const first = read(); // a page may hear of the return before the renewal does
  comeBack();
  expect([during, inPause, await first]).toEqual([[503, 503, 503], 503, 200]);
});

test('what is answered after signing out reaches nobody, new tokens least of all', async () => {
  let renew = () => {};
  fakeCloud(({request}) => {
    if (!request.endsWith('/v1/refresh')) return {status: 401};
    return new Promise(done => {
      renew = () => done({data: newTokens});
    });
  });
  const devices = deviceApi.getV1Devices();
  // Lets the refusal arrive and the renewal leave. Before that `renew` is still the empty
  // function, and calling it would answer nothing.
  await new Promise(setImmediate);
  // The session must end while the renewal is still open. Its tokens then come too late: `token`
  // stays 'old', and `logout` isn't called for a session that is already over.
  resetSessionDomainStores();
  renew();
  await expect(devices).rejects.toThrow('ended');
  expect([token, logout.mock.calls.length]).toEqual(['old', 0]);
});

test('a failure that comes after signing out is no failure any more', async () => {
  fakeCloud(async () => {
    resetSessionDomainStores();
    return {status: 500};
  });
  const error = await deviceApi.getV1Devices().catch(caught => caught);
  // A 500 would otherwise count as temporary. Here it reaches the caller as a cancellation, which
  // `isTemporary` refuses, so nobody tries again for a session that has ended.
  expect([axios.isCancel(error), isTemporary(error)]).toEqual([true, false]);
});
