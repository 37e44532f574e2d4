import type {Page} from 'playwright-core';
import type {User} from '../home/user';

/** Signs in as a person would, from the screen that the app opens with. */
export const signIn = async (page: Page, {phoneNumber, password}: User) => {
  await page.getByRole('textbox', {name: 'Номер телефона'}).pressSequentially(phoneNumber.slice(1));
  await page.getByPlaceholder('Пароль', {exact: true}).fill(password);
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Войти', exact: true}).click();
  await page.getByPlaceholder('Пароль', {exact: true}).waitFor({state: 'detached'});
};
