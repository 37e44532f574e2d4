import {getInsets} from '@/shared/lib/insets';
import {useAnsweredPress} from '@/shared/lib/use-answered-press';
import {Spinner, SteadyLetters, TouchableOpacity, type TouchableOpacityProps} from '../../atoms';

type HeaderItemProps = Omit<TouchableOpacityProps, 'disabled' | 'onPress'> & {
  /** When it returns a promise, the button shows until its end that the press was heard. */
  onPress?: () => unknown;
  isDisabled?: boolean;
  isLoading?: boolean;
};

/** A button of a header. */
export const HeaderItem = ({
  onPress,
  isDisabled,
  isLoading = false,
  style,
  children,
  ...props
}: HeaderItemProps) => {
  const {press, isWaiting} = useAnsweredPress(undefined, onPress);
  const isBusy = isLoading || isWaiting;
  return (
    <TouchableOpacity
      hitSlop={getInsets(8)}
      {...props}
      style={[{paddingVertical: 8}, style]} // the phone's own header cuts off what `hitSlop` adds
      disabled={!onPress || isDisabled}
      aria-busy={isBusy}
      onPress={press}
    >
      {isBusy ? <Spinner variant="accent" /> : <SteadyLetters>{children}</SteadyLetters>}
    </TouchableOpacity>
  );
};
