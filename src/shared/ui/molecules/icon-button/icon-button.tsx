import type {ReactNode} from 'react';
import {ActivityIndicator} from 'react-native';
import {getInsets} from '@/shared/lib/insets';
import {useAnsweredPress} from '@/shared/lib/use-answered-press';
import {TouchableOpacity, type TouchableOpacityProps} from '../../atoms';
import {useTheme} from '../../theme';

type IconButtonProps = Omit<TouchableOpacityProps, 'onPress'> & {
  icon: ReactNode;
  /** When it returns a promise, the button shows until its end that the press was heard. */
  onPress?: () => unknown;
};

/** An icon has no text: the caller's `aria-label` names the button. */
export const IconButton = ({icon, onPress, ...props}: IconButtonProps) => {
  const {palette} = useTheme();
  const {press, isWaiting} = useAnsweredPress(undefined, onPress);
  return (
    <TouchableOpacity hitSlop={getInsets(8)} {...props} aria-busy={isWaiting} onPress={onPress && press}>
      {isWaiting ? <ActivityIndicator size={24} color={palette.icon.disable} /> : icon}
    </TouchableOpacity>
  );
};
