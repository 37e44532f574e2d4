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
export const mapToFoundDevice = ({deviceModels: [firstModel = ''], deviceName, infoByModel}: Chosen) => {
  const modelIn = ({name}: Advertisement) => (name ? modelOf(name) : firstModel);
  const nameIn = (peripheral: Advertisement) => nameOfKind(infoByModel, modelIn(peripheral));
  return (peripheral: Advertisement, _place: number, all: Advertisement[]): FoundDevice => ({
    macAddress: addressOf(peripheral),
    deviceModel: modelIn(peripheral),
    name: nameIn(peripheral),
    model: deviceName + tellApart(peripheral, all, nameIn),
    tuyaDualModeActivatorDeviceId: '',
  });
};

export const mapDeviceToNearDevice = (
  infoByModel: InfoByModel,
  peripherals: Advertisement[],
): NearDevice[] => {
  const nameIn = ({name = ''}: Advertisement) => infoOf(infoByModel, modelOf(name))?.longName ?? UNKNOWN;
  return peripherals.map(peripheral => {
    const deviceModel = modelOf(peripheral.name ?? '');
    const info = infoOf(infoByModel, deviceModel);
    const deviceName = nameIn(peripheral);
    return {
      deviceId: peripheral.id,
      deviceModel,
      type: info?.type ?? 'KETTLE',
      deviceTitle: info?.categoryName ?? UNKNOWN,
      deviceIcon: (info && mapDeviceTypeToIcon[info.type]) || 'IconCorvaneC',
      deviceName,
      caption: deviceName + tellApart(peripheral, peripherals, nameIn),
    };
  });
};

/** What a row adds if another one reads the same. */
const tellApart = (
  peripheral: Advertisement,
  all: Advertisement[],
  nameIn: (peripheral: Advertisement) => string,
) => {
  const namesakes = all.filter(other => nameIn(other) === nameIn(peripheral));
  return namesakes.length > 1 ? `, ${addressOf(peripheral)}` : '';
};

const infoOf = (infoByModel: InfoByModel, model: string) =>
  infoByModel && Object.hasOwn(infoByModel, model) ? infoByModel[model] : undefined;
