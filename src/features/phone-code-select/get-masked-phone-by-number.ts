import {digitsOf} from '@/shared/lib/digits-of';
import {fillMask} from '@/shared/lib/phone-masks';
import {PHONE_CODES_METADATA} from './countries';

/** A stored number as people read it: "+7 (999) 999-99-99". One that fits no country stays bare digits. */
export const getMaskedPhoneByNumber = ({phone = ''}: {phone?: string}) => {
  const digits = digitsOf(phone);
  if (!digits) return undefined;
  for (const {dialCode, mask} of Object.values(PHONE_CODES_METADATA)) {
    if (!digits.startsWith(dialCode)) continue;
    const national = digits.slice(dialCode.length);
    const fitting = mask.find(({length}) => length === national.length);
    if (fitting) return `+${dialCode} ${fillMask(fitting.pattern, national)}`;
  }
  return digits;
};
