/*
 * Assembles the settings stack of one device and decides which screens it may show. A route table
 * pairs each route with a screen and a header. Screens of this folder are imported directly, while
 * those that belong to a device family go through lazyScreen with an import function. The
 * connector starts a query for the devices, looks this one up by its id, and gives RouteStack
 * either the table or goneRoutes.
 */
import {useDevice, useGetDevices} from '@/entities/device';
import type {Routes} from '@/shared/routes';
import {lazyScreen, RouteStack, type RouteTable} from '@/shared/ui/stack';
import {goneRoutes} from '@/widgets/device-screen';
import {DeviceDocumentationScreen} from './device-documentation-screen';
import {DeviceFirmwareUpdateScreen} from './device-firmware-update-screen';
import {DeviceHistoryScreen} from './device-history-screen';
import {DeviceRenameScreen, DeviceRenameSuccessScreen} from './device-rename-screens';
import {DeviceRoomUpdateScreen} from './device-room-update-screen';
import {DeviceScheduleListScreen} from './device-schedule-list-screen';
import {DeviceSettingsHomeScreen} from './device-settings-home-screen';
import type {DeviceSettingsRoutes} from './routes';

/**
 * Taken from the route that opens this stack, so the connector's props and that route's parameters
 * cannot drift apart.
 */
type OfDevice = Routes['deviceSettings'];

/**
 * Named like the row property, so rows can use the shorthand. The two rename rows leave it out.
 */
const headerBackground = 'additional';

// Each family's own, which its control page opens too: loaded with the family.
const airCleaner = () => import('@/screens/air-cleaner');
/**
 * Three schedule rows share this function. Importing the same path again yields the same module,
 * so it is evaluated once.
 */
const vacuumCleaner = () => import('@/screens/vacuum-cleaner');
const petSupplies = () => import('@/screens/pet-supplies');

/**
 * The second type argument stands for the parameters the stack itself supplies, the same two that
 * are passed to RouteStack below. The string given to lazyScreen names an export of the loaded
 * module, as with HumidifierLightScreen from the humidifier's index, so renaming that export means
 * changing the string here.
 */
const routes: RouteTable<DeviceSettingsRoutes, OfDevice> = {
  deviceSettingsHome: {screen: DeviceSettingsHomeScreen, header: 'Настройки', headerBackground},
  deviceRename: {screen: DeviceRenameScreen, header: 'Имя устройства'},
  deviceRenameSuccess: {screen: DeviceRenameSuccessScreen, header: false},
  deviceRoomUpdate: {screen: DeviceRoomUpdateScreen, header: 'Управление размещением', headerBackground},
  deviceHistory: {screen: DeviceHistoryScreen, header: 'История', headerBackground},
  deviceDocumentation: {screen: DeviceDocumentationScreen, header: 'Документация', headerBackground},
  deviceFirmwareUpdate: {screen: DeviceFirmwareUpdateScreen, header: 'Обновление ПО', headerBackground},
  deviceScheduleCreate: {
    screen: lazyScreen('DeviceScheduleCreateScreen', vacuumCleaner),
    header: 'Добавление сценария',
    headerBackground,
  },
  deviceScheduleDaySelect: {
    screen: lazyScreen('DeviceScheduleDaySelectScreen', vacuumCleaner),
    header: 'Выбор дней',
    headerBackground,
  },
  deviceScheduleList: {screen: DeviceScheduleListScreen, header: 'Сценарии', headerBackground},
  deviceScheduleUpdate: {
    screen: lazyScreen('DeviceScheduleUpdateScreen', vacuumCleaner),
    header: 'Настройка сценария',
    headerBackground,
  },
  deviceResetFilter: {
    screen: lazyScreen('AirCleanerResetFilterScreen', airCleaner),
    header: 'Сброс ресурса фильтра',
    headerBackground,
  },
  deviceFilterReplaceReminder: {
    screen: lazyScreen('DeviceFilterReplaceReminderScreen', petSupplies),
    header: 'Установка ресурса фильтра',
    headerBackground,
  },
  deviceCleanTimeReminder: {
    screen: lazyScreen('DeviceCleanTimeReminderScreen', petSupplies),
    header: 'Установка ресурса очистки устройства',
    headerBackground,
  },
  deviceStartTimer: {
    screen: lazyScreen('AirCleanerDelayScreen', airCleaner),
    header: 'Отсрочка старта',
    headerBackground,
  },
  deviceStopTimer: {
    screen: lazyScreen('AirCleanerStopTimerScreen', airCleaner),
    header: 'Таймер отключения',
    headerBackground,
  },
  deviceLight: {
    screen: lazyScreen('HumidifierLightScreen', () => import('@/screens/humidifier')),
    header: 'Настройка сценария',
    headerBackground,
  },
};

/** The settings menu of one device, whatever its family. Every screen is given the device's id and category. */
export const DeviceSettingsNavigatorConnector = ({deviceId, deviceType}: OfDevice) => {
  // The result is not read here. The empty notifyOnChangeProps keeps the query's own progress from
  // rendering this component again.
  useGetDevices({notifyOnChangeProps: []}); // another phone may have given it another name or room
  // Only null counts as not listed.
  const isListed = useDevice(deviceId) !== null;
  // Chosen on each render: a device that leaves the list while one of its settings is open has the
  // whole table swapped under it.
  return <RouteStack routes={isListed ? routes : goneRoutes} params={{deviceId, deviceType}} />;
};
