import {Switch, type SwitchProps} from '../../atoms';
import {useSoftSwitchInput} from './use-soft-switch-input';

export type ResponsiveSwitchProps = Omit<SwitchProps, 'value' | 'onValueChange'> & {
  value?: boolean | null;
  /** A change is under way: the switch takes no touches. */
  loading?: boolean;
  onValueChange?: (value: boolean) => void;
};

/** A switch that answers a touch at once although the change takes its time. */
export const ResponsiveSwitch = ({
  value,
  loading = false,
  onValueChange,
  ...props
}: ResponsiveSwitchProps) => {
  const input = useSoftSwitchInput({value: Boolean(value), loadingState: loading, onValueChange});
  return <Switch {...props} {...input} disabled={loading} />;
};
