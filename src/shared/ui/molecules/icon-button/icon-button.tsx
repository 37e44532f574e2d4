import type {ReactNode} from 'react';
import {getInsets} from '@/shared/lib/insets';
import {TouchableOpacity, type TouchableOpacityProps} from '../../atoms';

export type IconButtonProps = TouchableOpacityProps & {icon: ReactNode};

/** An icon has no text: the caller's `aria-label` names the button. */
export const IconButton = ({icon, ...props}: IconButtonProps) => (
  <TouchableOpacity hitSlop={getInsets(8)} {...props}>
    {icon}
  </TouchableOpacity>
);
