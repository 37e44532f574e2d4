/*
 * Holds `judgeWeight` and `judgeBody` to worked numbers: units, rounding, the age at which a body
 * is judged, the floor of one, and what is left out when facts are missing.
 */
import {judgeBody, judgeWeight} from './weighing';

/**
 * Months count from 0: this is 17 May 1990, so on `now` the person is still 33.
 */
const person = {height: 175, sex: 'FEMALE', bodyType: 'NORMAL', birthDate: new Date(1990, 4, 17)} as const;
const now = new Date(2024, 4, 16);

test('a weight becomes whole grams and a body-mass index; without a height there is none', () => {
  // 72.5 / 1.8² = 22.376, rounded to two decimals.
  expect(judgeWeight(72.5, {height: 180})).toEqual({weight: 72_500, bmi: 22.38});
  expect(judgeWeight(70.355, {height: 175})).toEqual({weight: 70_355, bmi: 22.97});
  expect([undefined, 0].map(height => judgeWeight(72.5, {height}))).toEqual([undefined, undefined]);
});

test('a body is judged by its years, which end on the birthday', () => {
  const judge = (day: number) =>
    judgeBody({kilograms: 64.4, resistance: 512}, person, new Date(2024, 4, day));
  // 33 years on the 16th, 34 on the 17th; the age alone moves the fat by 0.1.
  const [before, since] = [judge(16), judge(17)];
  expect(before).toMatchObject({weight: 64_400, bmi: 21, impedance: {fatPercent: 22.4}});
  expect(since?.impedance?.fatPercent).toBe(22.5);
});

test('masses go out in whole kilograms, and nothing as less than one', () => {
  const athlete = {...person, sex: 'MALE', bodyType: 'ATHLETIC'} as const;
  const {impedance} = judgeBody({kilograms: 40, resistance: 512}, athlete, now) ?? {};
  expect(impedance).toMatchObject({boneMassGrams: 2, fatPercent: 1});
  // A missing build is no reason to refuse: all four values end at the floor.
  const unknown = judgeBody({kilograms: 64.4, resistance: 512}, {...person, bodyType: undefined}, now);
  expect(unknown?.impedance).toEqual({boneMassGrams: 1, fatPercent: 1, muscleMassGrams: 1, waterPercent: 1});
});

test('feet in socks give a weight alone; a profile that says too little gives nothing', () => {
  expect(judgeBody({kilograms: 64.4, resistance: 0}, person, now)).toEqual({weight: 64_400, bmi: 21});
  // `bodyType` is not among these, since `judgeBody` goes on without it.
  for (const fact of ['height', 'sex', 'birthDate']) {
    expect(
      judgeBody({kilograms: 64.4, resistance: 512}, {...person, [fact]: undefined}, now),
    ).toBeUndefined();
  }
});
