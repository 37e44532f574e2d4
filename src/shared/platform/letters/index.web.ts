import type {UseLetterScale} from './types';

/** The browser's word for it, which takes effect where a phone's screen is shown. Unit tests have no page. */
export const useLetterScale: UseLetterScale = () => {
  scale ??= readScale();
  return scale;
};

// Asked once: each answer would have the browser work out all styles anew.
let scale: number | undefined;

function readScale() {
  if (!globalThis.document) return 1;
  const style = getComputedStyle(document.documentElement);
  return Number.parseFloat(style.getPropertyValue('text-size-adjust')) / 100 || 1;
}
