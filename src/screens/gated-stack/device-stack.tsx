import {useMemo} from 'react';
import {useDevice, useIsListed} from '@/entities/device';
import {type DeviceRoute, type StackRoutes, useMove} from '@/shared/routes';
import {type AnyRouteTable, RouteStack, type RouteTable} from '@/shared/ui/stack';
import {DeviceSettingsButton} from '@/widgets/device-header';
import {goneRoutes} from '@/widgets/device-screen';
import {GatedStack} from './gated-stack';

type OfDevice = {deviceId: string};

/** The control page of a family is called after its route: a notice that is pressed goes back to it by that name. */
type WithControlPage = {
  [Route in DeviceRoute]: Record<`${Route}Home`, object | undefined>;
}[DeviceRoute];

/**
 * The screens of a family, the control page first; its header leads to the device's settings. A device that the account
 * has no longer leaves a way back in the place of all of them. Every screen is given the `deviceId`, so that the pages
 * open each other without it:
 *
 *     export const OvenNavigatorConnector = deviceStack<OvenRoutes>({
 *       ovenHome: {screen: deviceScreen(controlPage(OvenConnector)), header: 'Духовой шкаф'},
 *       …
 *     });
 */
export const deviceStack =
  <Own extends StackRoutes & WithControlPage>(routes: RouteTable<Own, OfDevice>) =>
  ({deviceId}: OfDevice) => <DeviceStack routes={routes} deviceId={deviceId} />;

const DeviceStack = ({routes, deviceId}: {routes: AnyRouteTable; deviceId: string}) => {
  const withSettings = useMemo(() => {
    const headerRight = () => <SettingsItem deviceId={deviceId} />;
    const rows = Object.entries(routes).map(([name, row], index) => {
      const isControlPage = index === 0;
      return [name, isControlPage ? {...row, options: {headerRight, ...row.options}} : row] as const;
    });
    return Object.fromEntries(rows);
  }, [routes, deviceId]);
  return useIsListed(deviceId) ? (
    <GatedStack routes={withSettings} params={{deviceId}} />
  ) : (
    <RouteStack routes={goneRoutes} />
  );
};

const SettingsItem = ({deviceId}: OfDevice) => {
  const {to} = useMove();
  const device = useDevice(deviceId);
  return (
    device && (
      <DeviceSettingsButton onPress={() => to('deviceSettings', {deviceId, deviceType: device.type})} />
    )
  );
};
