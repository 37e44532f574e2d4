import type {ReactNode} from 'react';
import {View} from 'react-native';
import {TouchableOpacity} from '../../atoms';

type TriggerProps = {
  isDisabled?: boolean;
  onPress?: () => void;
  'aria-label'?: string;
  children?: ReactNode;
};

/** Takes the press for whatever it shows, a text field included. */
export const Trigger = ({isDisabled, children, ...props}: TriggerProps) => (
  <TouchableOpacity {...props} disabled={isDisabled}>
    <View style={{pointerEvents: 'none'}}>{children}</View>
  </TouchableOpacity>
);
