/*
 * Draws one meal plan as a card that can be swiped: time, days and portions form the pressable
 * part, and what the parent passes as children sits beside it. The row keeps no state of its own;
 * presses, long presses and deletion go straight to the parent's callbacks.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import type {ParsedMealPlan} from '@/entities/meal-plan';
import {BaseCard, Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {ControlName} from '@/shared/ui/atoms/control-name';
import {SwipableRow} from '@/shared/ui/atoms/swipable-row';
import {useTheme} from '@/shared/ui/theme';

type Props = {
  plan: ParsedMealPlan;
  isSecondTrayShown: boolean;
  onPress: () => void;
  onLongPress: () => void;
  /**
   * Handed both to the swipable row and to the button it uncovers, so either way of deleting ends
   * in the same callback.
   */
  onDelete: () => void;
  /** What is at the end of the row. */
  children: ReactNode;
};

/** One plan. A swipe to the left uncovers its deletion. */
export const MealPlanRow = ({plan, isSecondTrayShown, onPress, onLongPress, onDelete, children}: Props) => {
  const {disable} = useTheme().palette.text;
  // The days come first, then a line for each tray, numbered from 1: portions [2, 1] give "1 лоток
  // — режим кормления 2" and, with the second tray shown, "2 лоток — режим кормления 1". The tray
  // number keeps the lines apart even when the portions are equal, which matters because the text
  // is also the React key.
  const lines = [
    plan.days.join(' '),
    ...plan.portions
      .slice(0, isSecondTrayShown ? 2 : 1)
      .map((count, tray) => `${tray + 1} лоток — режим кормления ${count}`),
  ];
  return (
    <SwipableRow
      title={plan.time}
      onDelete={onDelete}
      renderRightActions={() => <DeleteAction onPress={onDelete} />}
    >
      <BaseCard color="secondary" flexDirection="row" alignItems="center" p={12}>
        <ControlName value={plan.time}>
          <TouchableOpacity style={styles.texts} onPress={onPress} onLongPress={onLongPress}>
            <Typography variant="title2">{plan.time}</Typography>
            {lines.map(line => (
              <Typography key={line} variant="caption1" color={disable}>
                {line}
              </Typography>
            ))}
          </TouchableOpacity>
          {children}
        </ControlName>
      </BaseCard>
    </SwipableRow>
  );
};

const DeleteAction = ({onPress}: {onPress: () => void}) => {
  // The theme's name is needed beside its palette, because the icon takes a colour name that
  // differs between the light theme and the others.
  const {name, palette} = useTheme();
  return (
    <TouchableOpacity onPress={onPress} style={[styles.action, {backgroundColor: palette.colors.red.main}]}>
      <Icon name="IconTrash" size={24} color={name === 'light' ? 'secondary' : 'tertiary'} />
      <Typography variant="title2" color={palette.background.primary}>
        Удалить
      </Typography>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  texts: {flex: 1},
  action: {width: 96, marginLeft: 8, borderRadius: 12, alignItems: 'center', justifyContent: 'center'},
});
