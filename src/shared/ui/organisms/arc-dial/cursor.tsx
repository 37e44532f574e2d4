import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {IconPotArrow} from '../../icons';
import {pointAt} from '../gauge';
import type {DialLook} from './look';

/** Marks the set value and points at the dial's centre. */
export const Cursor = ({look, angle}: {look: DialLook; angle: SharedValue<number>}) => {
  const {grab} = look;
  const place = useAnimatedStyle(() => {
    const {x, y} = pointAt(angle.value, look);
    return {
      transform: [
        {translateX: x - grab / 2},
        {translateY: y - grab / 2},
        {rotate: `${angle.value + Math.PI}rad`},
      ],
    };
  });
  return (
    <Animated.View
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
        place,
      ]}
    >
      <IconPotArrow />
    </Animated.View>
  );
};
