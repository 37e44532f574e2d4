import type {Files} from './types';

export const files: Files = {
  // React Native's form reads the file itself when it is sent.
  toFormPart: async file => file as unknown as Blob,
};
