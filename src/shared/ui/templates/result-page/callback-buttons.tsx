import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Button, type ButtonProps} from '../../molecules';

/** What stands on each button, from top to bottom, by the callback that it calls. The first one is red. */
export type ButtonsByCallback<Callback extends string> = Record<Callback, string | ButtonProps>;

/** A button without its callback can't be pressed just now. */
export type Callbacks<Callback extends string> = Record<Callback, (() => void) | undefined>;

type Props = {buttons: ButtonsByCallback<string>; callbacks: Callbacks<string>; style?: StyleProp<ViewStyle>};

export const CallbackButtons = ({buttons, callbacks, style}: Props) => (
  <View style={[{gap: 8}, style]}>
    {Object.entries(buttons).map(([callback, button], index) => (
      <Button
        key={callback}
        size="large"
        color={index ? 'secondary' : 'primary'}
        disabled={!callbacks[callback]}
        onPress={callbacks[callback]}
        {...(typeof button === 'string' ? {children: button} : button)}
      />
    ))}
  </View>
);
