import {foreground} from '@/shared/platform/foreground';

/**
 * Begins as soon as the app is in front, ends what was begun when it leaves, and begins anew each time it comes back.
 * Returns what ends it for good.
 */
export const whileInFront = (begin: () => () => void) => {
  let end: (() => void) | undefined;
  const follow = (isInFront: boolean) => {
    if (isInFront) {
      end ??= begin();
      return;
    }
    end?.();
    end = undefined;
  };
  follow(foreground.isInFront());
  const stopListening = foreground.onChange(follow);
  return () => {
    stopListening();
    follow(false);
  };
};

/**
 * Gives up after so many milliseconds, counted anew when the app comes back: the phone stops the app's timers while it is
 * away, and one that ran on would be over before anybody could be asked. Returns what ends the wait.
 */
export const startPatience = (giveUp: () => void, ms: number) => {
  const end = whileInFront(() => {
    const timer = setTimeout(() => {
      end();
      giveUp();
    }, ms);
    return () => clearTimeout(timer);
  });
  return end;
};
