/*
 * Sets up the simulated appliances within radio reach and the list of devices that the account
 * shows. The appliances are created first and then handed to `createHousehold`, because `paired`
 * takes a device's address and model from the appliance itself; that keeps the two sides in
 * agreement. Devices on Wi-Fi or Tuya have no appliance here and go straight through `listed`. The
 * new kettle is the one appliance nearby that the account doesn't have, which leaves it free for
 * pairing.
 */
import type {Appliance} from './appliances/appliance';
import {createBodyCompositionScale} from './appliances/body-composition-scale';
import {createCoffeeMaker} from './appliances/coffee-maker';
import {createIron} from './appliances/iron';
import {createKettle} from './appliances/kettle';
import {createKitchenScale} from './appliances/kitchen-scale';
import {createMultiBaker} from './appliances/multi-baker';
import {createMulticooker} from './appliances/multicooker';
import {createOven} from './appliances/oven';
import {createStandardScale} from './appliances/standard-scale';
import {createWindowRobot} from './appliances/window-robot';
import type {Clock} from './clock';
import type {Device} from './user';

/**
 * What each entry must state for itself; the other fields may be given to replace the defaults of
 * `listed`. Those defaults are spread first, so a field that is present wins, even when its value
 * is undefined. Without a `hardwareId` the device's own id stands in for it and for the
 * `macAddress`.
 */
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

/**
 * One token for all the paired appliances. The appliances take it as a list of numbers and the
 * account keeps it as base64, so both must come from this constant, or the account's
 * `connectionPin` would no longer agree with the appliance's `pairToken`.
 */
const PIN = [1, 2, 3, 4, 5, 6, 7, 8];

/** The appliances that the phone's radio reaches, by the id of the account's device. */
export const createNearAppliances = (clock: Clock) => {
  // What an appliance that already belongs to the account starts with. The new kettle leaves this
  // out and gets a null `pairToken` instead. The clock is the one passed in, so the appliances
  // that take it share the same time.
  const own = {pairToken: PIN, clock};
  return {
    kettle: createKettle({...own, address: 'AA:BB:CC:00:00:01', model: 'VT-A310V'}),
    /** Waits to be paired. */
    newKettle: createKettle({clock, pairToken: null, address: 'AA:BB:CC:00:00:21', model: 'VT-A320V'}),
    coffeeMaker: createCoffeeMaker({...own, address: 'AA:BB:CC:00:00:02', model: 'LZP-C720V'}),
    bodyCompositionScale: createBodyCompositionScale({...own, address: 'AA:BB:CC:00:00:13', model: '18860Z'}),
    standardScale: createStandardScale({clock, address: 'AA:BB:CC:00:00:14', model: 'QD-W910V'}),
    kitchenScale: createKitchenScale({address: 'AA:BB:CC:00:00:15', model: 'KITCHEN-1'}),
    cooker: createMulticooker({...own, address: 'AA:BB:CC:00:00:18', model: 'QAX-PBN531'}),
    iron: createIron({address: 'AA:BB:CC:00:00:17', model: 'IRON-1', pairToken: PIN}),
    oven: createOven({...own, address: 'AA:BB:CC:00:00:30', model: 'QAX-HTP641'}),
    multiBaker: createMultiBaker({...own, address: 'AA:BB:CC:00:00:31', model: 'QAX-DWY751'}),
    windowRobot: createWindowRobot({clock, address: 'AA:BB:CC:00:00:16', model: 'WIPER-1'}),
  };
};

/** What the account has. */
export const createHousehold = (near: ReturnType<typeof createNearAppliances>) => [
  paired(near.kettle, {id: 'kettle', name: 'Чайник', categoryType: 'KETTLE', roomId: 'kitchen'}),
  paired(near.coffeeMaker, {id: 'coffeeMaker', name: 'Кофеварка', categoryType: 'COFFEE', roomId: 'kitchen'}),
  listed({
    id: 'wifiKettle',
    name: 'Чайник с Wi-Fi',
    modelType: 'JP605V',
    categoryType: 'KETTLE',
    roomId: 'kitchen',
    protocol: 'WIFI',
  }),
  paired(near.cooker, {id: 'cooker', name: 'Скороварка', categoryType: 'MULTICOOKER', roomId: 'kitchen'}),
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
  listed({
    id: 'vacuum',
    name: 'Робот-пылесос',
    modelType: 'VACUUM-1',
    categoryType: 'VACUUM_CLEANER',
    roomId: 'bedroom',
    protocol: 'TUYA',
  }),
  listed({
    id: 'feeder',
    name: 'Кормушка',
    modelType: 'FEEDER-1',
    categoryType: 'PET_SUPPLIES',
    roomId: 'kitchen',
    protocol: 'TUYA',
  }),
  listed({
    id: 'fountain',
    name: 'Поилка',
    modelType: 'FOUNTAIN-1',
    categoryType: 'PET_SUPPLIES',
    roomId: 'kitchen',
    protocol: 'TUYA',
  }),
  paired(near.bodyCompositionScale, {
    id: 'bodyCompositionScale',
    name: 'Весы',
    modelType: '8860Z',
    categoryType: 'SCALES',
    roomId: 'bedroom',
  }),
  paired(near.standardScale, {
    id: 'standardScale',
    name: 'Весы в ванной',
    categoryType: 'SCALES',
    roomId: 'bedroom',
  }),
  paired(near.kitchenScale, {
    id: 'kitchenScale',
    name: 'Кухонные весы',
    categoryType: 'KITCHEN_SCALES',
    roomId: 'kitchen',
  }),
  paired(near.oven, {id: 'oven', name: 'Духовка', categoryType: 'OVEN', roomId: 'kitchen'}),
  paired(near.multiBaker, {
    id: 'multiBaker',
    name: 'Вафельница',
    categoryType: 'MULTIBAKER',
    roomId: 'kitchen',
  }),
  paired(near.iron, {id: 'iron', name: 'Утюг', categoryType: 'IRON', roomId: 'bedroom'}),
  paired(near.windowRobot, {
    id: 'windowRobot',
    name: 'Мойщик окон',
    categoryType: 'ROBOT_WIPER',
    roomId: 'bedroom',
  }),
];

/** A device that the account has of an appliance: the model is what it advertises, unless it says otherwise. */
function paired({address, name}: Appliance, device: Omit<Listed, 'modelType'> & {modelType?: string}) {
  // The bytes 1 to 8 become "AQIDBAUGBwg=".
  const connectionPin = Buffer.from(PIN).toString('base64');
  // The device is spread last so that it can replace what comes from the appliance: the body
  // composition scale is listed as "8860Z" although its appliance is created as "18860Z". As
  // `hardwareId` is given here, `listed` uses the appliance's address for `macAddress` too, while
  // `id` remains the account's own name for the device.
  return listed({modelType: name, connectionPin, hardwareId: address, ...device});
}
