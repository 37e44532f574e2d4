/*
 * Hands the rules on unchanged, as the native field's own `passwordRules` prop.
 */
import type {KeepToRules} from './types';

export const keepToRules: KeepToRules = passwordRules => ({passwordRules});
