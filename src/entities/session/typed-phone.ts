import {useUnit} from 'effector-react';
import {createRecordStore} from '@/shared/lib/store';

type Phone = {phone: string; isoCode: string};

const typed = createRecordStore<Phone>({phone: '', isoCode: 'RU'});

/** The number last typed on an account screen. It outlives the session, so that signing in again is quick. */
export const authPhoneComplete = {
  replace: (phone: Phone) => typed.update(phone),
  updateCountry: (isoCode: string) => typed.update({isoCode}),
  updatePhone: (phone: string) => typed.update({phone}),
  reset: typed.reset,
  useAuthPhoneComplete: () => useUnit(typed.$store),
};
