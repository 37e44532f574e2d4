/*
 * Shows a swipable row with one action on its right. The row hands the action a shared value of
 * its drag, from which the label takes its size, and a press on the action closes the row through
 * the ref. Nothing is deleted.
 */
import {useRef} from 'react';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useTheme} from '../../theme';
import {Box} from '../box';
import {TouchableOpacity} from '../touchable-opacity';
import {Typography} from '../typography';
import {SwipableRow, type SwipableRowMethods} from './swipable-row';

export default {title: 'ui/atoms/SwipableRow', component: SwipableRow};

export const SwipableRowDefault = () => {
  // Null until the row is mounted, hence the `?.` at the press.
  const row = useRef<SwipableRowMethods>(null);
  return (
    <SwipableRow
      ref={row}
      friction={2}
      leftThreshold={80}
      rightThreshold={40}
      overshootRight={false}
      enableTrackpadTwoFingerGesture
      renderRightActions={(_, drag) => <DeleteAction drag={drag} onPress={() => row.current?.close()} />}
    >
      <Box pt={128}>
        <Typography variant="text1">This is test swipable row</Typography>
      </Box>
    </SwipableRow>
  );
};

const DeleteAction = ({drag, onPress}: {drag: SharedValue<number>; onPress: () => void}) => {
  const {palette} = useTheme();
  // The drag is negative to the left: at -40 the label has half its size, at -80 its full one.
  // Without the clamp it would go on growing beyond that. Reading `drag.value` in here lets the
  // label follow the finger without a new render.
  const growing = useAnimatedStyle(() => ({
    transform: [{scale: interpolate(drag.value, [-80, 0], [1, 0], 'clamp')}],
  }));
  return (
    <TouchableOpacity
      onPress={onPress}
      style={{
        width: 80,
        marginRight: 12,
        marginLeft: -16,
        paddingLeft: 4,
        borderRadius: 4,
        alignItems: 'flex-end',
        justifyContent: 'center',
        backgroundColor: palette.content.accent,
      }}
    >
      <Animated.View style={growing}>
        <Typography variant="caption1" color={palette.text.white}>
          Delete
        </Typography>
      </Animated.View>
    </TouchableOpacity>
  );
};
