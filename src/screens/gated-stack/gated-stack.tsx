import {type AnyRouteTable, CloseItem, type RouteRow, RouteStack} from '@/shared/ui/stack';
import {
  BluetoothGrantPermissionScreen,
  BluetoothRefusedScreen,
  BluetoothToggleOnScreen,
} from './gate-screens';
import {useBluetoothGate} from './use-bluetooth-gate';

type Props = {
  routes: AnyRouteTable;
  /** What every screen gets unless its opener says otherwise. */
  params?: object;
  /** For a stack that stands under the header of another. */
  isHeaderless?: boolean;
};

/** Screens that use Bluetooth. Until the app may, and the adapter is on, a page that asks for it stands in their place. */
export const GatedStack = ({routes, params, isHeaderless}: Props) => {
  const gate = useBluetoothGate();
  if (gate === 'notKnownYet') return null;
  const pages: Record<typeof gate, AnyRouteTable> = {
    open: routes,
    permission: {bluetoothGrantPermission: gateRow(BluetoothGrantPermissionScreen, isHeaderless)},
    refused: {bluetoothGrantPermission: gateRow(BluetoothRefusedScreen, isHeaderless)},
    switchedOff: {bluetoothToggleOn: gateRow(BluetoothToggleOnScreen, isHeaderless)},
  };
  return <RouteStack routes={pages[gate]} params={params} />;
};

const gateRow = (screen: RouteRow['screen'], isHeaderless?: boolean): RouteRow => ({
  screen,
  header: isHeaderless ? false : '',
  headerBackground: 'additional',
  options: {animation: 'fade', headerLeft: () => <CloseItem />},
});
