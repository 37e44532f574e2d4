import {type DeviceCategory, families} from './families';

type Row = (typeof families)[DeviceCategory];

const column = <Value>(read: (family: Row) => Value) =>
  Object.fromEntries(
    Object.entries(families).map(([category, family]) => [category, read(family)]),
  ) as Record<DeviceCategory, Value>;

export const typeRouteMap = column(({route}) => route);
export const mapDeviceTypeToCategoryName = column(({caption}) => caption);
export const mapDeviceTypeToIcon = column(({icon}) => icon);

// The names of the screens that every family has, as the analytics know them.
export const deviceSettingsMap = column(({word}) => `${word}Settings`);
export const deviceDocumentationMap = column(({word}) => `${word}SettingsDocs`);
export const deviceFirmwareMap = column(({word}) =>
  word === 'petSupplies' ? 'petSuppliesUpdate' : `${word}SettingsUpdate`,
);
export const deviceHistoryMap = column(({word}) => `${word}History`);
export const deviceNameMap = column(({word}) => `${word}SettingsName`);
export const deviceNameSuccessMap = column(({word}) => `${word}SettingsNameChanged`);
export const deviceRoomMap = column(({word}) => `${word}SettingsRoom`);
