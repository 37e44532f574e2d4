/*
 * Reads the whole file first, as a browser's form needs its content.
 */
import type {Files} from './types';

export const files: Files = {
  toFormPart: async ({uri, name, type}) => {
    const content = await fetch(uri);
    return new File([await content.blob()], name, {type});
  },
};
