import {getInsets} from '@/shared/lib/insets';
import {Spinner, TouchableOpacity, type TouchableOpacityProps} from '../../atoms';

export type HeaderItemProps = Omit<TouchableOpacityProps, 'disabled'> & {
  isDisabled?: boolean;
  isLoading?: boolean;
};

/** A button of a header. */
export const HeaderItem = ({onPress, isDisabled, isLoading, children, ...props}: HeaderItemProps) => (
  <TouchableOpacity
    hitSlop={getInsets(8)}
    {...props}
    disabled={!onPress || isDisabled}
    aria-busy={isLoading}
    onPress={onPress}
  >
    {isLoading ? <Spinner variant="accent" /> : children}
  </TouchableOpacity>
);
