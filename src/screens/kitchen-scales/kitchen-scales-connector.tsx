/*
 * Connects the weighing page to the scale over GATT and to the products kept for this device. A
 * reading goes from the peripheral through useGattKitchenScales to the page and, when a product is
 * to be added, on to the search route together with its unit. Listing, editing and deleting go by
 * device id and uuid and do not use the peripheral.
 */
import {useTrackAppliance} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {deleteProduct, resetProductsForDevice, useProducts} from '@/entities/products';
import {KitchenScalesPage, type ScalesPageStatus} from '@/pages/kitchen-scales';
import {useGattConnection} from '@/shared/ble';
import {useGattKitchenScales} from '@/shared/ble/gatt';
import {useHandler} from '@/shared/lib/handlers';
import {alert} from '@/shared/platform/alert';
import {useMove} from '@/shared/routes';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import type {KitchenScalesRoutes} from './routes';

/** The weighing page. It only listens to the scale; what was weighed stays whether the scale is there or not. */
export const KitchenScalesConnector = ({device}: {device: LocalDevice}) => {
  const {id: deviceId, model, name} = device;
  const {peripheral, isConnecting, reconnect} = useGattConnection(device, {isKeptAway: true});
  // The weight holds a value per unit: the page shows weight[unit], while the search route gets
  // the whole object, so that the added product has its weight in the other units too.
  const {weight, unit, isError} = useGattKitchenScales(peripheral);
  const {to} = useMove<KitchenScalesRoutes>();
  // Rests on the peripheral alone: without one the status is UNAVAILABLE even during an attempt to
  // connect, which the page learns separately from isConnecting.
  const scalesStatus = peripheral ? 'READY' : 'UNAVAILABLE';
  useDeviceHeaderTitle(name, statusHeaderMap[scalesStatus]);
  useTrackAppliance('kitchenScales', model);
  return (
    <KitchenScalesPage
      deviceId={deviceId}
      products={useProducts(deviceId)}
      scalesStatus={scalesStatus}
      isScalesConnecting={isConnecting}
      isError={isError}
      unit={unit}
      weight={weight[unit]}
      onAddProduct={() => to('searchProducts', {weight, unit})}
      onSearchProductsPress={useHandler(() => to('searchProducts', {unit}))}
      onNavigateMyProductsList={useHandler(() => to('myProductsList'))}
      onEditProduct={useHandler(({uuid}) => uuid && to('editProduct', {productUuid: uuid, unit}))}
      onDeleteProduct={useHandler(({uuid}) => uuid && deleteProduct({deviceId, productUuid: uuid}))}
      onDeleteAllProducts={useHandler(() => askToDeleteAll(() => resetProductsForDevice({deviceId})))}
      onReconnect={reconnect}
    />
  );
};

/**
 * A Record over the page's statuses, so a new status does not compile until it has a header text
 * here.
 */
const statusHeaderMap: Record<ScalesPageStatus, string> = {UNAVAILABLE: 'Недоступно', READY: 'Включено'};

/**
 * The deletion hangs on the destructive button alone; the other one has no onPress, so choosing it
 * deletes nothing.
 */
const askToDeleteAll = (deleteAll: () => void) =>
  alert('Удалить взвешенные продукты?', 'История взвешиваний, график БЖУ и обший вес продуктов удалятся', [
    {text: 'Удалить', style: 'destructive', onPress: deleteAll},
    {text: 'Отмена'},
  ]);
