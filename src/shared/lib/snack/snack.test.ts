import {$notifications, cancelSnack, interaction, Snack, shiftSnack} from '.';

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

test('a snack that reports its end after it has gone takes no other along', () => {
  Snack.error({message: 'first', hideAfterInteraction: true});
  Snack.error({message: 'second'});
  const [first] = $notifications.getState();
  interaction();
  shiftSnack(first?.id);
  expect(shown()).toEqual(['second']);
});

test('a touch ends only what goes with a touch', () => {
  Snack.error({message: 'stays'});
  Snack.error({message: 'goes', hideAfterInteraction: true});
  interaction();
  expect(shown()).toEqual(['stays']);
});
