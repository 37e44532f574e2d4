import type {TextInputProps} from 'react-native';

/**
 * For a field that shows this value: what it tells each change to. A text that the app writes in place of what was typed
 * leaves the caret at the same digit.
 */
export type UseSteadyCaret = (value?: string) => NonNullable<TextInputProps['onChange']>;
