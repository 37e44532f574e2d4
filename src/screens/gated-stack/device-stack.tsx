import {useMemo} from 'react';
import {useMove} from '@/shared/routes';
import type {RouteTable} from '@/shared/ui/stack';
import {DeviceSettingsButton} from '@/widgets/device-header';
import {GatedStack} from './gated-stack';

type Props = {
  /** The first is the family's home page. */
  routes: RouteTable;
  /** What the device settings call the family. */
  deviceType: string;
  /** Every screen gets these unless its opener says otherwise. */
  params: {deviceId: string};
};

/** The screens of one device. From the home page the header leads to its settings. */
export const DeviceStack = ({routes, deviceType, params}: Props) => {
  const {deviceId} = params;
  const withSettings = useMemo(() => {
    const headerRight = () => <SettingsItem deviceId={deviceId} deviceType={deviceType} />;
    const rows = Object.entries(routes).map(([name, row], index) => {
      const isHome = index === 0;
      return [name, isHome ? {...row, options: {headerRight, ...row.options}} : row] as const;
    });
    return Object.fromEntries(rows);
  }, [routes, deviceId, deviceType]);
  return <GatedStack routes={withSettings} params={params} />;
};

const SettingsItem = (params: {deviceId: string; deviceType: string}) => {
  const {to} = useMove();
  return <DeviceSettingsButton onPress={() => to('deviceSettings', params)} />;
};
