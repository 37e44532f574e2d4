import type {TextInput, TextInputProps} from 'react-native';

/** What a field has whose suggested passwords keep to these rules. */
export type KeepToRules = (
  rules: string,
) => Pick<TextInputProps, 'passwordRules'> & {ref?: (input: TextInput | null) => void};
