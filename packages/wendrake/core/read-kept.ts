import type {WendrakeApp} from './host';
import {recordOf} from './record-of';

/** The record kept under the key. Whatever else is there, or cannot be read, counts as none. */
export const readKept = (keyValue: WendrakeApp['keyValue'], key: string): Record<string, unknown> => {
  try {
    return recordOf(JSON.parse(keyValue.get(key) ?? ''));
  } catch {
    return {};
  }
};
