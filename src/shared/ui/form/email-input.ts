import type {TextInputProps} from 'react-native';

/** What a field for an e-mail address has. A keyboard that completes the address leaves a blank behind it. */
export const emailInput = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoComplete: 'email',
  parse: (text: string) => text.trim(),
} satisfies TextInputProps & {parse: unknown};
