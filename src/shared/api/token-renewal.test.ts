/*
 * Checks `renewTokens` as a pure function, with neither network nor clock: events go in one by
 * one, and the state returned for one is handed on to the next. The table compares the whole list
 * of effects, so a renewal or logout too many fails a case as surely as a missing one. The last
 * test moves its own time forward to measure the pauses.
 */
import {type Renewal, type RenewalEvent, renewTokens} from './token-renewal';

const request = (name: string, more = {}) => ({
  name,
  refusal: `401 to ${name}`,
  session: 1,
  isSentAgain: false,
  isLast: false,
  operation: name,
  at: 0,
  ...more,
});
type Request = ReturnType<typeof request>;

const refused = (name: string, more = {}): RenewalEvent<Request> => ({
  type: 'refused',
  request: request(name, more),
});
const renewed = {type: 'renewed', session: 1, accessToken: 'new'} as const;
/**
 * Without `answeredAt` the trouble stays as it was, so this failure alone never starts a pause.
 */
const failed = {type: 'failed', session: 1, error: 'no tokens', isFinal: true} as const;
const sessionEnded = {type: 'sessionEnded', next: 2, error: 'over'} as const;

/** What happens in the end, each effect as one short text. */
const after = (...events: RenewalEvent<Request>[]) => {
  let renewal: Renewal<Request> = {session: 1, waiting: []};
  return events.flatMap(event => {
    const [next, effects] = renewTokens(renewal, event);
    renewal = next;
    return effects.map(effect => {
      if (effect.type === 'fail') return `${effect.request.name}: ${effect.error}`;
      return effect.type === 'sendAgain' ? `${effect.request.name} again` : effect.type;
    });
  });
};

// In the case of the service that refuses new tokens, `a` is noted as unhelped at 1000. At 4000
// only 3000 ms have passed, so it fails at once, while `b` may renew. At 301,000 exactly 300,000
// ms have passed, which is no longer less than the limit, and `a` renews again.
test.each([
  [
    'one renewal serves all, and the one that started it goes last',
    [refused('a'), refused('b'), refused('c'), renewed],
    ['renew', 'b again', 'c again', 'a again'],
  ],
  [
    'a failed renewal fails all and signs out once',
    [refused('a'), refused('b'), failed, refused('c')],
    ['renew', 'a: no tokens', 'b: no tokens', 'logout', 'renew'],
  ],
  [
    'a cloud that is down signs nobody out',
    [refused('a'), {...failed, isFinal: false}, refused('b')],
    ['renew', 'a: no tokens', 'renew'],
  ],
  [
    'a service that refuses the new tokens too asks for no others for a while, and keeps nobody else from them',
    [
      refused('a'),
      renewed,
      refused('a', {isSentAgain: true, at: 1000}),
      refused('a', {at: 4000}),
      refused('b', {at: 4000}),
      renewed,
      refused('a', {at: 301_000}),
    ],
    ['renew', 'a again', 'a: 401 to a', 'a: 401 to a', 'renew', 'b again', 'renew'],
  ],
  [
    'a lost line is no trouble of the cloud, and keeps nobody from new tokens',
    [1, 2, 3, 4].flatMap(() => [refused('a'), {...failed, isFinal: false}]),
    [1, 2, 3, 4].flatMap(() => ['renew', 'a: no tokens']),
  ],
  ['a request is sent again only once', [refused('a', {isSentAgain: true})], ['a: 401 to a']],
  [
    'the renewal itself never waits for itself',
    [refused('a'), refused('r', {isLast: true}), failed],
    ['renew', 'r: 401 to r', 'a: no tokens', 'logout'],
  ],
  [
    'nobody waits any more once the user has signed out, and new tokens come too late',
    [refused('a'), sessionEnded, renewed],
    ['renew', 'a: over'],
  ],
  [
    'a renewal that fails late leaves the next session alone',
    [refused('a'), sessionEnded, refused('b', {session: 2}), failed, {...renewed, session: 2}],
    ['renew', 'a: over', 'renew', 'b again'],
  ],
  ['what the last session asked renews nothing', [sessionEnded, refused('a')], ['a: 401 to a']],
])('%s', (_rule, events, effects) => {
  expect(after(...(events as RenewalEvent<Request>[]))).toEqual(effects);
});

test('a cloud that fails to renew tokens is asked less and less often, until it has renewed some', () => {
  let renewal: Renewal<Request> = {session: 1, waiting: []};
  let at = 0;
  const happen = (event: RenewalEvent<Request>) => {
    const [next, effects] = renewTokens(renewal, event);
    renewal = next;
    return effects;
  };
  /** Seconds in which every request fails as the last renewal did. */
  const pause = () => {
    const began = at;
    for (;;) {
      const [effect] = happen(refused('a', {at}));
      if (effect?.type === 'renew') return (at - began) / 1000;
      // A request that joined a renewal under way would have no effect and fail here. So `fail`
      // must end the renewal that the last `pause` began.
      expect(effect).toMatchObject({type: 'fail', error: 'no tokens'});
      at += 1000;
    }
  };
  const fail = () => happen({...failed, isFinal: false, answeredAt: at});
  // The first two failures cost nothing. The third gives 10 s, the fourth 20, and the fifth would
  // give 40 but is capped at 30.
  const pauses = [1, 2, 3, 4, 5, 6, 7, 8].map(() => [fail(), pause()][1]);
  expect(pauses).toEqual([0, 0, 10, 20, 30, 30, 30, 30]);
  fail();
  // This ends the pause but keeps the count of failures, so the next failure costs the full 30 s
  // again.
  happen({type: 'triedAgain'});
  expect(pause()).toBe(0);
  fail();
  expect(pause()).toBe(30);
  // Success drops the count too: the failure that follows is a first one, with no pause.
  happen(renewed);
  pause();
  fail();
  expect(pause()).toBe(0);
});
