import {alert} from '@/shared/platform/alert';
import {deviceInfo} from '@/shared/platform/device';
import {links} from '@/shared/platform/links';
import {type Permission, permissions, type Rationale} from '@/shared/platform/permissions';

type Row = {
  permission: Permission;
  /** The API levels on which it counts. */
  from?: number;
  upTo?: number;
  askedWith?: Permission;
  title: Rationale['title'];
  message: Rationale['message'];
};

const WHY_LOCATION =
  'Corvane запрашивает данные о местоположении, чтобы включить взаимодействие с умными устройствами, находящимися рядом с вами';

/** What Android wants before an app may look for appliances and talk to them. iOS asks by itself. */
const rows: Row[] = [
  {
    permission: 'coarseLocation',
    upTo: 25,
    title: 'Запрос приблизительного местополжения',
    message: WHY_LOCATION,
  },
  {
    permission: 'fineLocation',
    from: 26,
    // Android 12 may ignore a request for the fine location alone.
    askedWith: 'coarseLocation',
    title: 'Запрос точного местополжения',
    message: WHY_LOCATION,
  },
  {
    permission: 'bluetoothScan',
    from: 31,
    title: 'Сканирование Bluetooth утройств',
    message: 'Corvane запрашивает разрешение для поиска и обнаружения умных устройств',
  },
  {
    permission: 'bluetoothConnect',
    from: 31,
    title: 'Сопряжение с Bluetooth утройствами',
    message: 'Corvane запрашивает разрешение на подключение к умным устройствам',
  },
];

const needed = () =>
  rows.filter(
    ({from = 0, upTo = Number.POSITIVE_INFINITY}) =>
      deviceInfo.apiLevel >= from && deviceInfo.apiLevel <= upTo,
  );

/** Whether the app may use Bluetooth. */
export const getBlePermissionStatus = async () => {
  const held = await permissions.check(needed().map(({permission}) => permission));
  return Object.values(held).every(status => status === 'granted');
};

/** Asks for whatever is missing, and shows the way to the settings when something still is. */
export const requestBlePermissions = async () => {
  if (await getBlePermissionStatus()) return true;
  for (const {permission, askedWith, title, message} of needed()) {
    await permissions.request(askedWith ? [permission, askedWith] : [permission], {
      title,
      message,
      buttonPositive: 'Разрешить',
      buttonNegative: 'Отмена',
    });
  }
  const isGranted = await getBlePermissionStatus();
  if (!isGranted) showWayToSettings();
  return isGranted;
};

const showWayToSettings = () =>
  alert(
    'Сканирование Bluetooth утройств',
    'Для обнаружения устройств необходим доступ. Вы можете разрешить его в настройках устройства',
    [{text: 'Отмена'}, {text: 'Настройки', onPress: links.openAppSettings}],
  );
