import type {At} from './journey';
import {press} from './press';

/** Chooses a program on the control page of an appliance that cooks. */
export const chooseProgram = async ({page}: At, program: string) => {
  await press(page, 'Выберите программу');
  await page.getByRole('radio', {name: program}).click();
  await press(page, 'Выбрать');
};

/** Picks another value for a setting of the program. */
export const setField = async ({page}: At, field: string, value: string) => {
  await press(page, field);
  await page.getByLabel('Варианты').getByText(value, {exact: true}).click();
};
