/*
 * Tests the phone's secure storage with a keystore that answers when told to. Calls to the mocked
 * library wait in `asked` until `answer` lets them go, so a test can start a reading and a change
 * together and see which one wins. `readings` tells whether a secret came from the keystore or
 * from what the storage remembers.
 */
import type {SecureStorage} from './types';

const kept = new Map<string, string>();
/** What the keystore was asked, and has yet to answer. */
const asked: (() => void)[] = [];
let readings = 0;
/** How many of its next answers are refusals. */
let refusals = 0;

/** Does one thing after the other, each when it is told to. */
const inTurn = <Result>(act: () => Result) =>
  new Promise<Result>((done, fail) => {
    // `act` runs when its turn comes, so a reading queued before a change still finds the old
    // secret. Infinity stays Infinity when counted down, and so refuses until it is set back.
    asked.push(() => (refusals-- > 0 ? fail(new Error('Keystore busy')) : done(act())));
  });

const keychain = {
  ACCESSIBLE: {},
  getGenericPassword: ({service}: {service: string}) => {
    readings++;
    return inTurn(() => kept.has(service) && {password: kept.get(service)});
  },
  setGenericPassword: (_account: string, secret: string, {service}: {service: string}) =>
    inTurn(() => kept.set(service, secret)),
  resetGenericPassword: ({service}: {service: string}) => inTurn(() => kept.delete(service)),
};

let storage: SecureStorage;

beforeEach(() => {
  // The storage remembers secrets in its module, so each test loads it afresh. The mock has to be
  // in place before `require`.
  jest.resetModules();
  jest.doMock('react-native-keychain', () => keychain);
  storage = require('./index').secureStorage;
  kept.clear();
  kept.set('TOKEN', 'old');
  readings = 0;
});

const answer = async () => {
  // A refused reading asks a second time, which joins the queue during the wait below. Hence the
  // loop.
  while (asked.length > 0) {
    for (const go of asked.splice(0)) go();
    await new Promise(setImmediate);
  }
};

const read = async () => {
  const secret = storage.get('TOKEN');
  await answer();
  return secret;
};

test('the keystore is asked once for a secret, and never for one that was just kept', async () => {
  const together = [storage.get('TOKEN'), storage.get('TOKEN')];
  await answer();
  expect(await Promise.all([...together, read()])).toEqual(['old', 'old', 'old']);
  const keeping = storage.set('TOKEN', 'account', 'new');
  const meanwhile = storage.get('TOKEN');
  await answer();
  await keeping;
  // The one reading is that of the first two calls, which shared it. Both later ones get what
  // `set` left behind.
  expect([await meanwhile, await read(), readings]).toEqual(['new', 'new', 1]);
});

test.each([
  ['kept', () => storage.set('TOKEN', 'account', 'new'), 'new'],
  ['deleted', () => storage.remove('TOKEN'), null],
  ['emptied', () => storage.set('TOKEN', 'account', ''), null],
])(
  'a reading that is under way when a secret is %s does not bring the old one back',
  async (_what, change, left) => {
    // Its answer, "old", arrives after the change has taken its place in the storage's memory.
    storage.get('TOKEN');
    change();
    await answer();
    expect(await read()).toBe(left);
  },
);

test('a secret that could not be read once is there all the same, and one that is missing is looked for once', async () => {
  refusals = 1;
  // Two readings: the refused one and its second try. The deletion leaves nothing remembered, so
  // the next reading makes three.
  expect([await read(), readings]).toEqual(['old', 2]);
  storage.remove('TOKEN');
  await answer();
  expect([await read(), readings]).toEqual([null, 3]);
});

test.each([
  ['read', () => storage.get('TOKEN')],
  ['keep', () => storage.set('TOKEN', 'account', 'new')],
  ['delete', () => storage.remove('TOKEN')],
])('what the keystore refused to %s is looked for again', async (_what, act) => {
  refusals = Number.POSITIVE_INFINITY;
  // A refused `set` or `remove` rejects, which would otherwise fail the test as an unhandled
  // rejection.
  act().catch(() => undefined);
  const meanwhile = storage.get('TOKEN');
  await answer();
  refusals = 0;
  expect([await meanwhile, await read()]).toEqual([null, 'old']);
});
