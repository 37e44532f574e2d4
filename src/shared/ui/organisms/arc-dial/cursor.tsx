import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {drags} from '@/shared/platform/drags';
import {IconPotArrow} from '../../icons';
import {pointAt} from '../gauge';
import type {DialLook} from './look';

type Props = {look: DialLook; angle: SharedValue<number>; isLocked?: boolean};

/** Marks the set value and points at the dial's centre. */
export const Cursor = ({look, angle, isLocked}: Props) => {
  const {grab} = look;
  const place = useAnimatedStyle(() => {
    const {x, y} = pointAt(angle.value, look);
    return {
      transform: [{translateX: x - grab / 2}, {translateY: y - grab / 2}],
    };
  });
  const turn = useAnimatedStyle(() => ({transform: [{rotate: `${angle.value + Math.PI}rad`}]}));
  return (
    <Animated.View
      ref={drags.keepFromPage}
      style={[
        {
          position: 'absolute',
          top: 0,
          left: 0,
          width: grab,
          height: grab,
          alignItems: 'center',
          justifyContent: 'center',
        },
        !isLocked && heldByFinger,
        place,
      ]}
    >
      <Animated.View style={turn}>
        <IconPotArrow />
      </Animated.View>
    </Animated.View>
  );
};

// In a browser a finger scrolls the page from anywhere else. The square does not turn with the arrow: a drag begins in it.
const heldByFinger = {touchAction: 'none'} as object;
