import type {Share} from './types';

const copy = (text: string) => navigator.clipboard.writeText(text);

export const share: Share = {
  text: message => (navigator.share ? navigator.share({text: message}).catch(ignoreCancel) : copy(message)),
  copy,
};

function ignoreCancel(error: Error) {
  if (error.name !== 'AbortError') throw error;
}
