import {Switch as PhoneSwitch, type SwitchProps as PhoneSwitchProps} from 'react-native';
import {deviceInfo} from '@/shared/platform/device';
import {resolveStyleProps, type SpacingProps} from '../../style-props';
import {type Palette, useTheme} from '../../theme';
import {useControlName} from '../control-name';

export type SwitchProps = PhoneSwitchProps & SpacingProps;

export const Switch = ({'aria-label': label, ...props}: SwitchProps) => {
  const {button} = useTheme().palette;
  const name = useControlName(label);
  const {opacity, ...colours} = looks[deviceInfo.os](button, props);
  return (
    // The phone's switch reads the old name of the label only.
    <PhoneSwitch
      accessible
      accessibilityState={{checked: props.value}}
      accessibilityLabel={name}
      {...keepsItsClicks}
      {...colours}
      {...resolveStyleProps(props, {opacity})}
    />
  );
};

/** In a browser a press on the switch would count for the row around it, too. */
const keepsItsClicks = {onClick: (event: {stopPropagation(): void}) => event.stopPropagation()};

type Look = (button: Palette['button'], state: PhoneSwitchProps) => PhoneSwitchProps & {opacity?: number};

const looks: Record<typeof deviceInfo.os, Look> = {
  // The thumb alone shows the state.
  android: (button, {value, disabled}) => {
    const thumbColor = value ? button.primary : button.white;
    return {
      thumbColor,
      // The browser's switch has a setting of its own for the thumb that is on.
      activeThumbColor: thumbColor,
      trackColor: {true: button.disableSecondary, false: button.disableSecondary},
      opacity: disabled ? 0.75 : 1,
    };
  },
  ios: (button, {disabled}) => ({
    trackColor: {true: disabled ? button.disablePrimary : button.primary, false: button.disableSecondary},
  }),
};
