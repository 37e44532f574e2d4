import {createEvent} from 'effector';
import {LayoutAnimation} from 'react-native';
import {createAppStore} from './store';
import {GLANCE_MS} from './use-has-settled';

const move = createEvent<boolean>();

/** Rows have gone, and others have come under the finger: the second tap of a double tap isn't meant for them. */
export const $areRowsMoving = createAppStore(false).on(move, (_, areMoving) => areMoving);

let rest: ReturnType<typeof setTimeout> | undefined;

/** The next change of a list fades: what has gone leaves, and the others close the gap. */
export const fadeRows = () => {
  LayoutAnimation.configureNext(
    LayoutAnimation.create(250, LayoutAnimation.Types.easeInEaseOut, LayoutAnimation.Properties.opacity),
  );
  clearTimeout(rest);
  move(true);
  rest = setTimeout(move, GLANCE_MS, false);
};
