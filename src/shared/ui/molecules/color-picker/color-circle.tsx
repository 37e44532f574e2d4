/*
 * A radio button for one colour: the ring shows its state, the dot the colour itself. A press
 * passes the colour back, so many circles can share one handler, and a stable handler lets `memo`
 * skip needless renders.
 */
import {memo} from 'react';
import {nameOfColour} from '@/shared/lib/colours';
import {getInsets} from '@/shared/lib/insets';
import {Dot, TouchableOpacity} from '../../atoms';
import {useTheme} from '../../theme';
import {type ColorState, getStateColor} from './color-state';

type Props = {state: ColorState; color: string; onPress?: (color: string) => void};

/**
 * `useTheme` is a hook inside the style, so that expression must not become conditional.
 */
export const ColorCircle = memo(({state, color, onPress}: Props) => (
  <TouchableOpacity
    role="radio"
    aria-label={nameOfColour(color)}
    aria-checked={state === 'primary'}
    hitSlop={getInsets(4)}
    onPress={() => onPress?.(color)}
    style={{
      width: 24,
      height: 24,
      borderRadius: 12,
      borderWidth: 1.5,
      borderColor: getStateColor(useTheme(), state),
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    <Dot size={12} color={color} />
  </TouchableOpacity>
));
