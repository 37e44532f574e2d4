import type {User} from '../../home/user';
import type {Hand} from './hand';

/** Signs in as a person would, from the page that the app opens with. */
export const signIn = async (phone: Hand, {phoneNumber, password}: User) => {
  await phone.type('Номер телефона', phoneNumber.slice(1));
  await phone.type('Пароль', password);
  await phone.press('Согласие');
  await phone.press('Войти');
  await phone.says('Мой дом');
};
