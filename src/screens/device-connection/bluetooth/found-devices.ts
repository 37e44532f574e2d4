import type {DeviceInfo} from '@/entities/catalogue';
import {mapDeviceTypeToIcon} from '@/entities/device-family';
import type {NearDevice} from '@/pages/connect-device-near-list';
import type {FoundDevice} from '@/pages/scanning-device-list';
import {BODY_COMPOSITION_SCALE, getDeviceMacAddressAndVersion} from '@/shared/ble';
import type {Advertisement} from '@/shared/platform/bluetooth';

type InfoByModel = Record<string, DeviceInfo> | null;

const UNKNOWN = 'Неизвестное устройство';

/** What the catalogue calls an appliance of this name. The body-composition scale advertises more than its model. */
export const modelOf = (name: string) =>
  name.includes(BODY_COMPOSITION_SCALE) ? BODY_COMPOSITION_SCALE : name;

/** On an iPhone the address may be hidden; the phone's own identifier stands in for it. */
export const addressOf = (peripheral: Advertisement) =>
  getDeviceMacAddressAndVersion(peripheral).macAddress ?? peripheral.id;

export const nameOfKind = (infoByModel: InfoByModel, model: string) =>
  infoOf(infoByModel, model)?.categoryName || UNKNOWN;

type Chosen = {deviceModels: string[]; deviceName: string; infoByModel: InfoByModel};

/** An appliance of the chosen model, as the list of those that were found shows it. */
export const mapToFoundDevice =
  ({deviceModels: [firstModel = ''], deviceName, infoByModel}: Chosen) =>
  (peripheral: Advertisement): FoundDevice => {
    const deviceModel = peripheral.name ? modelOf(peripheral.name) : firstModel;
    return {
      macAddress: addressOf(peripheral),
      deviceModel,
      name: nameOfKind(infoByModel, deviceModel),
      model: deviceName,
      tuyaDualModeActivatorDeviceId: '',
    };
  };

export const mapDeviceToNearDevice = (
  infoByModel: InfoByModel,
  peripherals: Advertisement[],
): NearDevice[] => {
  const models = peripherals.map(({name = ''}) => modelOf(name));
  return peripherals.map((peripheral, place) => {
    const deviceModel = models[place] ?? '';
    const info = infoOf(infoByModel, deviceModel);
    const deviceName = info?.longName ?? UNKNOWN;
    // Two of one model are told apart by their addresses.
    const isAlone = models.indexOf(deviceModel) === models.lastIndexOf(deviceModel);
    return {
      deviceId: peripheral.id,
      deviceModel,
      type: info?.type ?? 'KETTLE',
      deviceTitle: info?.categoryName ?? UNKNOWN,
      deviceIcon: (info && mapDeviceTypeToIcon[info.type]) || 'IconCorvaneC',
      deviceName: isAlone ? deviceName : `${deviceName}, ${addressOf(peripheral)}`,
    };
  });
};

const infoOf = (infoByModel: InfoByModel, model: string) =>
  infoByModel && Object.hasOwn(infoByModel, model) ? infoByModel[model] : undefined;
