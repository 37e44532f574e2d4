/*
 * Draws the plus or the minus of a dial and hands its direction to the given handler. Only a lock
 * disables it: at the end of the range it can still be pressed, and the handler has to refuse the
 * step.
 */
import {Icon} from '../../atoms';
import {IconButton} from '../../molecules';
import {useTheme} from '../../theme';

type Direction = 1 | -1;
type Props = {direction: Direction; isLocked?: boolean; onPress: (direction: Direction) => void};

export const StepButton = ({direction, isLocked, onPress}: Props) => {
  const {icon, label, place} = direction > 0 ? plus : minus;
  return (
    <IconButton
      icon={<Icon name={icon} />}
      aria-label={label}
      disabled={isLocked}
      onPress={() => onPress(direction)}
      style={{
        ...place,
        position: 'absolute',
        bottom: '12%',
        padding: 8,
        borderRadius: 24,
        backgroundColor: useTheme().palette.layer.secondary,
      }}
    />
  );
};

/**
 * With right at 27%, the plus ends where the maximum's label begins, at left 73%.
 */
const plus = {icon: 'IconMathOffPlus', label: 'Увеличить', place: {right: '27%'}} as const;
const minus = {icon: 'IconMathOffMinus', label: 'Уменьшить', place: {left: '27%'}} as const;
