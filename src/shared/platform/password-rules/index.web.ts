import type {KeepToRules} from './types';

export const keepToRules: KeepToRules = rules => ({
  // React Native's fields know no attribute for it.
  ref: input => (input as unknown as HTMLInputElement | null)?.setAttribute('passwordrules', rules),
});
