import type {Device} from './world';

type Listed = Pick<Device, 'id' | 'name' | 'modelType' | 'categoryType' | 'roomId'> & Partial<Device>;

/** A device as the cloud lists it, with what most have in common. */
export const listed = (device: Listed): Device => ({
  connectionPin: '',
  macAddress: device.hardwareId ?? device.id,
  hardwareId: device.id,
  isOwner: true,
  managedByGateway: false,
  isShowStatus: true,
  protocol: 'BLE',
  categoryPictureURL: `/web/pictures/${device.categoryType}.svg`,
  ...device,
});

/** What the account has beside its kettle. */
export const createHousehold = () => [
  listed({
    id: 'wifiKettle',
    name: 'Чайник с Wi-Fi',
    modelType: 'JP605V',
    categoryType: 'KETTLE',
    roomId: 'kitchen',
    protocol: 'WIFI',
  }),
  listed({
    id: 'multicooker',
    name: 'Мультиварка',
    modelType: 'HVN-P590V',
    categoryType: 'MULTICOOKER',
    roomId: 'kitchen',
    protocol: 'WIFI',
  }),
  listed({
    id: 'purifier',
    name: 'Очиститель воздуха',
    modelType: 'AIR-1',
    categoryType: 'AIR_PURIFIER',
    roomId: 'bedroom',
    protocol: 'TUYA',
  }),
  listed({
    id: 'humidifier',
    name: 'Увлажнитель',
    modelType: 'HUMIDIFIER-1',
    categoryType: 'HUMIDIFIER',
    roomId: 'bedroom',
    protocol: 'TUYA',
  }),
  listed({id: 'scales', name: 'Весы', modelType: '8860Z', categoryType: 'SCALES', roomId: 'bedroom'}),
];
