/*
 * Posts messages to the one store of notifications and reads back what is left in it, front first.
 * The store outlives each test, so it is emptied before every one. Where time matters, `Date.now`
 * is mocked and moved by hand.
 */
import {$notifications, cancelSnack, interaction, Snack, shiftSnack, tellOnce, tellToTryLater} from '.';

const shown = () => $notifications.getState().map(({payload}) => payload.message);

beforeEach(() => cancelSnack());

test('messages wait in the order posted, each with its colour', () => {
  Snack.error({message: 'Ошибка'});
  Snack.info({message: 'Сохранено'});
  Snack.warn({message: 'Другая сеть'});
  expect($notifications.getState().map(({payload}) => payload.type)).toEqual(['error', 'info', 'warning']);
  shiftSnack();
  expect(shown()).toEqual(['Сохранено', 'Другая сеть']);
});

test('news of several presses in a row waits no longer than the first', () => {
  Snack.error({message: 'Ошибка'});
  // The second "Сохранено" finds the same message still waiting and is not added.
  for (const message of ['Сохранено', 'Сохранено', 'Удалено']) tellOnce({message});
  shiftSnack();
  // The first "Сохранено" is now at the front, and that too keeps its like out; once it has gone,
  // the same message is taken again, at the end.
  tellOnce({message: 'Сохранено'});
  expect(shown()).toEqual(['Сохранено', 'Удалено']);
  shiftSnack();
  tellOnce({message: 'Сохранено'});
  expect(shown()).toEqual(['Удалено', 'Сохранено']);
});

test('a snack that reports its end after it has gone takes no other along', () => {
  Snack.error({message: 'first', hideAfterInteraction: true});
  Snack.error({message: 'second'});
  const [first] = $notifications.getState();
  cancelSnack(first?.id);
  // The id belongs to a snack that has already gone, so "second", now at the front, must stay.
  shiftSnack(first?.id);
  expect(shown()).toEqual(['second']);
});

test('a touch ends only what goes with a touch, once it could be read', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  const touchAt = (now: number) => {
    clock.mockReturnValue(now);
    interaction();
    return shown();
  };
  Snack.error({message: 'stays'});
  Snack.error({message: 'goes', hideAfterInteraction: true});
  Snack.error({message: 'waits', hideAfterInteraction: true});
  expect(touchAt(11_000)).toEqual(['stays', 'goes', 'waits']);
  // Brings "goes" to the front at 11,000. Its time counts from here, not from when it was posted:
  // a touch after 320 ms leaves it, one after 500 ms ends it.
  shiftSnack();
  expect(touchAt(11_320)).toEqual(['goes', 'waits']);
  expect(touchAt(11_500)).toEqual(['waits']);
  clock.mockRestore();
});

test('several failures at once are told of once, and that of the next try anew', () => {
  const clock = jest.spyOn(Date, 'now');
  const tellAt = (now: number) => {
    clock.mockReturnValue(now);
    tellToTryLater();
    // Ids, not messages, tell whether the notice is still the first one or a new one with the same
    // words.
    return $notifications.getState().map(({id}) => id);
  };
  const [first] = tellAt(10_000);
  expect(tellAt(10_900)).toEqual([first]);
  // By now, 2.5 seconds after the first, a failure gets a new notice, which takes the place of the
  // old instead of queueing behind it.
  const again = tellAt(12_500);
  expect(again).toHaveLength(1);
  expect(again).not.toContain(first);
  clock.mockRestore();
});
