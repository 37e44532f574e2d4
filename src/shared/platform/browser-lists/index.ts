import {InteractionManager} from 'react-native';

/** What a browser's lists lack. To be called before one is drawn. */
export const mendLists = () => {
  drawWhileScrolling();
  followReturns();
};

/** Further rows would wait for a moment in which the browser has nothing to do. There is none while somebody scrolls. */
const drawWhileScrolling = () => {
  const {setDeadline} = InteractionManager as unknown as {setDeadline: (ms: number) => void};
  setDeadline(A_FRAME);
};

const A_FRAME = 16;

/**
 * A list hears of a scroll's end a moment late. Once another page lies over it, it takes itself to be at its top, and would
 * keep only the rows there: when it shows again, it hears where it is.
 */
const followReturns = () => {
  const followed = new WeakSet<EventTarget>();
  const sizes = new ResizeObserver(entries => {
    for (const {target, contentRect} of entries) {
      if (contentRect.height > 0) target.dispatchEvent(new Event('scroll'));
    }
  });
  const follow = ({target}: Event) => {
    if (!(target instanceof Element) || followed.has(target)) return;
    followed.add(target);
    sizes.observe(target);
  };
  document.addEventListener('scroll', follow, {capture: true});
};
