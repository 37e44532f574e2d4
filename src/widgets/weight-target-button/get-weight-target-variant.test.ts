/*
 * Checks the button's title and description for a target and a current weight in grams; the icon
 * is left unchecked.
 */
import {getWeightTargetVariant} from './get-weight-target-variant';

// At 70,040 g the 40 g left round to 0 kg, yet the target isn't reached, since only equal grams
// count.
test.each([
  [null, undefined, 'Отслеживайте успехи', 'Установите себе цель веса'],
  [70_000, 70_000, 'Цель достигнута!', 'Теперь можно назначить новую цель'],
  [70_000, 70_040, 'Цель 70 кг', 'До цели ещё 0 кг'],
  [65_500, 70_000, 'Цель 65.5 кг', 'До цели ещё 4.5 кг'],
  [65_500, 61_000, 'Цель 65.5 кг', 'До цели ещё 4.5 кг'],
  [75_000, undefined, 'Цель 75 кг', undefined],
])('with a target of %s g, %s g read "%s", "%s"', (target, current, title, description) => {
  expect(getWeightTargetVariant({target, current})).toMatchObject({title, description});
});
