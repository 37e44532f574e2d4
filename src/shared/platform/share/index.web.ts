import type {Share} from './types';

const copy = (text: string) => navigator.clipboard.writeText(text);

export const share: Share = {
  text: (text, title) => (navigator.share ? navigator.share({text, title}).catch(ignoreCancel) : copy(text)),
  copy,
};

function ignoreCancel(error: Error) {
  if (error.name !== 'AbortError') throw error;
}
