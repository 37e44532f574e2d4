/*
 * Puts the lamp's button and the settings button on the right of the current screen's header. The
 * screen calls this hook while rendering, and a layout effect hands the buttons to the navigator,
 * again whenever the lamp's variant or the device changes.
 */
import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect} from 'react';
import type {LocalDevice} from '@/entities/device';
import {LightButton, type LightButtonProps} from '@/pages/oven';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import {Box} from '@/shared/ui/atoms';
import {DeviceSettingsButton} from '@/widgets/device-header';

type Options = {device: LocalDevice; light: LightButtonProps['variant']; onLightPress: () => void};

/** Beside the way to the settings the header has the oven's lamp. */
export const useOvenHeader = ({device: {id: deviceId, type: deviceType}, light, onLightPress}: Options) => {
  const navigation = useNavigation();
  const {to} = useMove();
  const press = useHandler(onLightPress);
  // A layout effect runs before the paint, so the header is not first seen without its buttons.
  // The device's id and type are listed instead of the device, so a new object with the same two
  // values sets nothing again.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <Box flexDirection="row" style={{gap: 16}}>
            <LightButton variant={light} onPress={press} />
            <DeviceSettingsButton onPress={() => to('deviceSettings', {deviceId, deviceType})} />
          </Box>
        ),
      }),
    [navigation, to, deviceId, deviceType, light, press],
  );
};
