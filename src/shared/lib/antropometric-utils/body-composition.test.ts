/*
 * Pins the estimates for one man and one woman, then varies body type, sex and resistance one at a
 * time to reach each branch.
 */
import {calculateBmi, calculateBodyParams} from './body-composition';

const man = {age: 30, height: 1.8, weight: 80, resistance: 500, sex: 'MALE', somaType: 'NORMAL'};
const woman = {...man, height: 1.65, weight: 60, sex: 'FEMALE'};

test.each([
  ['a man', man, [24.7, 3.6, 18.1, 34.7, 60.8]],
  ['an athletic man', {...man, somaType: 'ATHLETIC'}, [24.7, 3.8, 13.9, 36.4, 64.1]],
  ['a woman', woman, [22, 2.8, 23.6, 20.4, 54.2]],
  ['an athletic woman', {...woman, somaType: 'ATHLETIC'}, [22, 3, 19.3, 21.5, 57.4]],
  ['a person of no given sex', {...man, sex: ''}, [24.7, 3.6, 22.9, 30.2, 56]],
  ['an unknown body type', {...man, somaType: null}, [24.7, 0, 0, 0, 0]],
])('%s', (_who, person, [bmi, boneMass, fatPercent, muscleMass, waterPercent]) => {
  // With no sex given, fat is the mean of about 18.09 and 27.65, hence 22.9. An unknown body type
  // leaves the index alone and makes the four estimates 0.
  expect(calculateBodyParams(person)).toEqual({bmi, boneMass, fatPercent, muscleMass, waterPercent});
});

test('a scale that measured no resistance counts as one that measured the least', () => {
  // 410 is the lowest reading that enters the formula, and 0.3 * (410 - 400) equals the fixed 3
  // used below it.
  const [none, least] = [0, 410].map(resistance => calculateBodyParams({...man, resistance}));
  expect(none).toEqual(least);
});

test('the body-mass index alone keeps two decimals', () => {
  expect(calculateBmi(man)).toBe(24.69);
});
