/*
 * Opens the browser's share sheet, or copies the text where there is none, and answers which it
 * was.
 */
import type {Share} from './types';

export const share: Share = {
  text: async (text, title) => {
    if (navigator.share) {
      await navigator.share({text, title}).catch(ignoreCancel);
      return 'offered';
    }
    await share.copy(text);
    return 'copied';
  },
  copy: text => navigator.clipboard.writeText(text),
};

/**
 * Closing the sheet rejects with an AbortError; other failures reach the caller.
 */
function ignoreCancel(error: Error) {
  if (error.name !== 'AbortError') throw error;
}
