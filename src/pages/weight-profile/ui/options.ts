/*
 * Holds the bounds and the choices of the profile form.
 */
import {subYears} from 'date-fns/subYears';
import {BodyType, Sex} from '@/shared/api';

/** Centimetres. */
export const [MIN_HEIGHT, MAX_HEIGHT] = [30, 300];

export const MAX_DATE = new Date();
export const MIN_DATE = subYears(MAX_DATE, 120);

export const bodyTypes = [
  {label: 'Нормальное', value: BodyType.Normal},
  {label: 'Спортивное', value: BodyType.Athletic},
];

/**
 * The first entry is the form's start when the profile's sex matches none.
 */
export const sexTypes = [
  {label: 'Не выбран', value: ''},
  {label: 'Мужской', value: Sex.Male},
  {label: 'Женский', value: Sex.Female},
];
