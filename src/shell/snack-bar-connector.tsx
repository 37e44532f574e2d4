import {useUnit} from 'effector-react';
import type {PropsWithChildren} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {
  $defaultOptions,
  $notifications,
  interaction,
  type Notification,
  shiftSnack,
} from '@/shared/lib/snack';
import {Box} from '@/shared/ui/atoms';
import {SnackBar} from '@/shared/ui/organisms/snack-bar';
import {SnackBarItem} from '@/shared/ui/organisms/snack-bar-item';

/** Draws the app with its snacks on top. A touch on the app ends those that go with a touch. */
export const SnackBarConnector = ({children}: PropsWithChildren) => (
  <>
    <Box flex={1} onStartShouldSetResponderCapture={noticeTouch}>
      {children}
    </Box>
    <SnackBar<Notification>
      notifications={useUnit($notifications)}
      shift={shiftSnack}
      render={turn => <Item {...turn} />}
    />
  </>
);

// Asked at the start of every touch, and of every press of a mouse; the touch itself is left to whoever it meets.
const noticeTouch = () => {
  interaction();
  return false;
};

const Item = ({notification, onRelease}: {notification: Notification; onRelease: () => void}) => {
  const {bottom} = useSafeAreaInsets();
  const {offset = bottom} = useUnit($defaultOptions);
  return <SnackBarItem style={offEdges} offset={offset} {...notification.payload} onRelease={onRelease} />;
};

const offEdges = {left: 12, right: 12};
