import {AUTH_AGREEMENT_LINK} from '@/shared/config';

/** The web page behind the word "personal data". */
export const agreement = {
  url: AUTH_AGREEMENT_LINK,
  title: 'Политика конфиденциальности',
  analytics: {screenClass: 'auth', screen: 'policy'},
};
