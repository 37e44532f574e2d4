/*
 * Calls the API classes against a fake cloud and compares what leaves the app: address, body,
 * headers and sign-in. Most tests call `fakeCloud()` before the operation and read the list it
 * returns afterwards, since that list fills as requests leave. The later tests cover calls that
 * must be refused before anything is sent, and the check of an answer by its caller.
 */
import {
  authApi,
  BASE_PATH,
  commandsApi,
  connectingDevicesApi,
  deviceApi,
  notificationsApi,
  productsApi,
  recipesApi,
  roomApi,
  scalesApi,
  supportApi,
  validateResponse,
} from '.';
import {DebugApi, DevicesApiFactory, DevicesApiFp, NotificationsApi} from './apis';
import {fakeCloud} from './fake-cloud';

const page = {offset: 40, limit: 20};

/** The cloud of these tests only listens: an operation that needs an answer fails once its request has left. */
const send = (call: () => Promise<unknown>) => call().catch(() => undefined);

// Each row pairs the expected request with the call that makes it. The query follows the
// operation's order, not the caller's: `{deviceId: 'D', userId: 'U'}` gives
// `user_id=U&device_id=D`. A list repeats its name for each entry and keeps duplicates, and an
// empty list drops the parameter, while an empty `search` is still sent. A space becomes `+` in
// the query but `%20` in the path, where a slash inside a value turns into `%2F` and so cannot
// start a new segment.
test.each([
  ['GET /v1/devices', () => deviceApi.getV1Devices()],
  [
    'GET /v1/devices/configuration?modelIds=A&modelIds=B+C&modelIds=A',
    () => deviceApi.getV1DevicesConfiguration({modelIds: ['A', 'B C', 'A']}),
  ],
  ['GET /v1/devices/configuration', () => deviceApi.getV1DevicesConfiguration({modelIds: []})],
  [
    'GET /v1/devices/history?offset=40&limit=20&deviceId=D',
    () => deviceApi.getV1DevicesHistory({deviceId: 'D', ...page}),
  ],
  [
    'DELETE /v1/devices/share/users?user_id=U&device_id=D',
    () => deviceApi.deleteV1DevicesShareUsers({deviceId: 'D', userId: 'U'}),
  ],
  ['DELETE /v1/rooms/%D0%B0%2F%20..', () => roomApi.deleteV1RoomsRoomId({roomId: 'а/ ..'})],
  [
    'GET /v1/recipes/category?LanguageID=1&ShowActive=true',
    () => recipesApi.getV1RecipesGetCategory({languageID: 1, showActive: true}),
  ],
  ['GET /v1/products?offset=40&limit=20&search=', () => productsApi.getV1Products({...page, search: ''})],
  ['PUT /v1/notifications?broadcastId=7', () => notificationsApi.putV1Notifications({broadcastId: '7'})],
  [
    'GET /v1/anthropometrics?startDate=2027-01-01T00%3A00%3A00.000Z&endDate=E&period=MONTH',
    () =>
      scalesApi.getV1Anthropometrics({period: 'MONTH', endDate: 'E', startDate: '2027-01-01T00:00:00.000Z'}),
  ],
  // @ts-expect-error: the operation knows no such parameter
  ['PUT /v1/notifications', () => notificationsApi.putV1Notifications({notificationID: '7'})],
  ['GET /v1/empty', () => new DebugApi().v1EmptyGet()],
])('%s', async (request, call) => {
  const sent = fakeCloud();
  await send(call);
  // `replace` with a string changes the first slash only, so `BASE_PATH` lands between the method
  // and the path. The array of one entry also proves that exactly one request left.
  expect(sent).toMatchObject([{request: request.replace('/', `${BASE_PATH}/`), body: null}]);
});

test('a body travels as JSON, a missing one as an empty object', async () => {
  const sent = fakeCloud();
  const login = {phoneNumber: '7', password: 'p', isPersonalDataConsentPermitted: true};
  await send(() => authApi.postV1Login({createLoginHashPasswordRequest: login, xCaptchaToken: 'c'}));
  await scalesApi.postV1WeightHistory();
  // The bodies are parsed before they are compared, so the order of keys in the JSON does not
  // matter. The second call passes no argument at all and still sends `{}`.
  expect(sent.map(({body}) => JSON.parse(String(body)))).toEqual([login, {}]);
  expect(sent.map(({headers}) => headers['Content-Type'])).toEqual(['application/json', 'application/json']);
  // `xCaptchaToken` is passed next to the body but travels as a header; the call without it sends
  // no such header.
  expect(sent.map(({headers}) => headers['X-Captcha-Token'])).toEqual(['c', undefined]);
});

test('a support request carries its files one by one, after the texts', async () => {
  const sent = fakeCloud();
  const file = {uri: 'data:image/png;base64,AAAA', name: 'a.png', type: 'image/png'};
  await supportApi.postV1Feedback({
    email: 'a@b.c',
    text: 'Не греет',
    attachments: [file, {...file, name: 'b.png'}],
  });
  const form = sent[0]?.body as FormData;
  // Spreading the form keeps the order and both entries named `attachments`, which an object keyed
  // by name would merge into one. Files are reduced to their file names to be comparable.
  expect([...form].map(([name, value]) => [name, typeof value === 'string' ? value : value.name])).toEqual([
    ['email', 'a@b.c'],
    ['text', 'Не греет'],
    ['attachments', 'a.png'],
    ['attachments', 'b.png'],
  ]);
  expect(sent[0]?.headers['Content-Type']).toBe('multipart/form-data');
});

test('all layers of a class send the same request', async () => {
  // These calls are not wrapped in `send`, so a rejected one fails the test; the fake answer
  // therefore has a body with a `history`.
  const sent = fakeCloud(() => ({data: {history: []}}));
  await deviceApi.getV1DevicesHistory({...page, deviceId: 'D'});
  await DevicesApiFactory().getV1DevicesHistory(40, 20, 'D');
  // This layer takes positional arguments too, but resolves to a function that has to be called to
  // send the request.
  const request = await DevicesApiFp().getV1DevicesHistory(40, 20, 'D');
  await request();
  expect(sent).toHaveLength(3);
  // A set of size one means that all three recorded requests are the same text, parameter order
  // included.
  expect(new Set(sent.map(one => one.request)).size).toBe(1);
});

test('a name and a password take the place of the token where an operation asks for them', async () => {
  // Stands in for the HTTP client through the third constructor argument, so the options can be
  // read from the mock's calls. `as never` lets an object with nothing but `request` pass the type
  // check.
  const client = {request: jest.fn(async (_options: {auth?: object}) => ({data: {isUnread: false}}))};
  const api = new NotificationsApi({username: 'admin'}, undefined, client as never);
  await api.postV1AdminNotificationsSend();
  await api.getV1NotificationsCheck();
  // Both calls use the same instance, yet only the first operation gets `auth`: the choice belongs
  // to the operation, not to the configuration.
  expect(client.request.mock.calls.map(([{auth}]) => auth)).toEqual([
    {username: 'admin', password: ''},
    undefined,
  ]);
});

// The first column is the parameter that the error must name. The last two rows satisfy the types,
// so only a check at run time can stop them: as a path segment, `..` would climb to the parent
// address and an empty one would leave no room named.
test.each([
  // @ts-expect-error
  ['offset', () => notificationsApi.getV1Notifications({limit: 20})],
  // @ts-expect-error
  ['userId', () => deviceApi.deleteV1DevicesShareUsers({})],
  // @ts-expect-error
  ['userDeviceId', () => commandsApi.getV1CommandsState({userDeviceId: null})],
  // @ts-expect-error
  ['infoId', () => deviceApi.deleteV1DevicesHistory()],
  ['roomId', () => roomApi.deleteV1RoomsRoomId({roomId: '..'})],
  ['roomId', () => roomApi.deleteV1RoomsRoomId({roomId: ''})],
])('nothing is sent without a usable %s', async (name, call) => {
  const sent = fakeCloud();
  // The refusal has to arrive as a rejected promise; an error thrown directly by `call()` would
  // escape before `expect` could see it.
  await expect(call()).rejects.toThrow(name);
  expect(sent).toEqual([]);
});

test('an answer that a caller can not work with fails', async () => {
  fakeCloud(() => ({data: {rooms: []}}));
  const answer = await connectingDevicesApi.getV1Rooms();
  // `toBe` compares identity: an accepted answer comes back as the same object, not as a copy. The
  // predicate receives the body, not the whole response.
  expect(validateResponse(answer, ({rooms}) => rooms.length === 0)).toBe(answer);
  expect(() => validateResponse(answer, ({rooms}) => rooms.length > 0)).toThrow(
    "Server response don't match client type",
  );
});
