import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedReaction, useAnimatedStyle} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Icon, TouchableOpacity, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {actionWidth, labelOffset} from './label-offset';

type DeleteButtonProps = {
  /** Of the whole row. */
  width: number;
  /** How much of the action is uncovered: 1 is all of it, more is beyond. */
  progress: SharedValue<number>;
  /** How far the row has moved; negative to the left. */
  dragX: SharedValue<number>;
  /** How far the row has jumped besides. */
  overshootTransition: SharedValue<number>;
  overshootThreshold: number;
  onPress: () => void;
  /** Hears of each crossing of the threshold: true for beyond. */
  onOvershootSwipe: (isPast: boolean) => void;
};

export const DeleteButton = ({
  width,
  progress,
  dragX,
  overshootTransition,
  overshootThreshold,
  onPress,
  onOvershootSwipe,
}: DeleteButtonProps) => {
  const {background, text} = useTheme().palette;
  useAnimatedReaction(
    () => progress.value > overshootThreshold,
    (isPast, wasPast) => {
      if (isPast !== (wasPast ?? false)) scheduleOnRN(onOvershootSwipe, isPast);
    },
  );
  const uncovered = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{translateX: overshootTransition.value + labelOffset(dragX.value, overshootThreshold)}],
  }));
  return (
    <TouchableOpacity onPress={onPress} style={styles.action}>
      <View style={[styles.panel, {width, backgroundColor: background.additional}]}>
        <Animated.View style={[styles.label, uncovered]}>
          <Icon name="IconTrash" color="accent" size={24} />
          <Typography variant="button2" color={text.link}>
            Удалить
          </Typography>
        </Animated.View>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  action: {width: actionWidth},
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    alignItems: 'flex-end',
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  label: {flex: 1, width: actionWidth, alignItems: 'center', justifyContent: 'center'},
});
