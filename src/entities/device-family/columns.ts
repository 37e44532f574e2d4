import type {DeviceCategoryEnum} from '@/shared/api';
import {type Family, families} from './families';

const rows = Object.entries(families) as [DeviceCategoryEnum, Family][];

const column = <Value>(read: (family: Family) => Value) =>
  Object.fromEntries(rows.map(([category, family]) => [category, read(family)])) as Record<
    DeviceCategoryEnum,
    Value
  >;

/** The categories of whose programs the cloud keeps a history. */
export const DEVICES_WITH_HISTORY = rows.flatMap(([category, {hasHistory}]) => (hasHistory ? category : []));

/** The categories whose appliances don't reach the cloud through the maker's broker. */
export const DEVICES_WITHOUT_BROKER = rows.flatMap(([category, {hasBroker}]) => (hasBroker ? [] : category));

/** The models that a gateway phone may manage. */
export const GATEWAY_AVAILABLE_DEVISES = rows.flatMap(([, {gatewayModels}]) => gatewayModels ?? []);

export const signOfLifeMap = column(({signOfLife}) => signOfLife);
/** For callers of their own: the app asks `families`. */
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

/** What the analytics call the page of a weighing, by how far the weighing has come. */
export const weightMeasurementStatusMap = {
  ERROR: 'smartScaleMeasureFailed',
  IN_PROGRESS: 'smartScaleMeasureProgress',
  READY: 'smartScaleMeasure',
  SUCCESS: 'smartScaleMeasureSuccess',
};
