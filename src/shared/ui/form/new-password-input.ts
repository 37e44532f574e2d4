import type {TextInputProps} from 'react-native';
import {PASSWORD_RULES} from '@/shared/lib/password-rules';
import {keepToRules} from '@/shared/platform/password-rules';

/** What a field has in which a new password is chosen. Whoever has one suggested gets one that passes. */
export const newPasswordInput = {
  autoComplete: 'new-password',
  ...keepToRules(PASSWORD_RULES),
} satisfies TextInputProps & {ref?: unknown};
