import type {Drags} from './types';

/** So far, in pixels, a finger also moves while it taps. */
const TAP = 5;

let start: Touch | undefined;
let isKept: boolean | undefined;
const begin = ({touches}: TouchEvent) => {
  if (touches.length > 1) return;
  start = touches[0];
  isKept = undefined;
};

const move = (event: TouchEvent) => {
  const [touch] = event.touches;
  if (!touch || !start) return;
  const x = Math.abs(touch.clientX - start.clientX);
  const y = Math.abs(touch.clientY - start.clientY);
  if (Math.max(x, y) < TAP) return;
  // The first movement decides, as it does for the browser.
  isKept ??= !mayScroll(event.target as Element, x > y);
  if (isKept && event.cancelable) event.preventDefault();
};

/** By the gesture that lies nearest. */
const mayScroll = (touched: Element, isSideways: boolean) => {
  const action = touched.closest<HTMLElement>('[style*="touch-action"]')?.style.touchAction;
  return action === 'pan-y' ? !isSideways : action !== 'none';
};

const listen: Drags['keepFromPage'] = view => {
  const element = view as unknown as HTMLElement | null;
  element?.addEventListener('touchstart', begin, {passive: true});
  element?.addEventListener('touchmove', move, {passive: false});
};

// Unit tests have no page.
export const keepFromPage = globalThis.document && listen;
