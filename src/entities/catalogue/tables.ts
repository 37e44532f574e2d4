import type {
  CatalogueCategory,
  CatalogueDevice,
  CatalogueParameter,
  CataloguePreset,
  DeviceCatalogue,
  FunctionEnum,
} from '@/shared/api';
import {type Command, createDeviceCommands} from '@/shared/ble';
import {createDeviceInfo, type DeviceInfo} from './device-info';

/** By hardware model name. */
export type ByModel<T> = Record<string, T>;

/** What the catalogue says of each model, a table a question; all null while there is no catalogue. */
export type DeviceTables = {
  availableDevices: string[] | null;
  commandsByDevices: ByModel<Record<string, Command>> | null;
  functionsByDevices: ByModel<FunctionEnum[]> | null;
  parametersByDevices: ByModel<CatalogueParameter[]> | null;
  presetsByDevices: ByModel<CataloguePreset[]> | null;
  infoByDevices: ByModel<DeviceInfo> | null;
  recipesByDevices: ByModel<Pick<CatalogueDevice, 'isCookbookEnabled' | 'cmsDeviceId'>> | null;
};

export const createDeviceTables = (catalogue: DeviceCatalogue | null): DeviceTables => {
  const devices = catalogue && byModel(catalogue, device => device);
  return {
    availableDevices: devices && Object.keys(devices),
    commandsByDevices: column(devices, device => createDeviceCommands({deviceConfig: device}).commands),
    functionsByDevices: column(devices, ({configuration}) => configuration?.functions),
    parametersByDevices: column(devices, ({configuration}) => configuration?.parameters),
    presetsByDevices: column(devices, ({configuration}) => configuration?.presets),
    infoByDevices: mapConfigToDeviceInfo(catalogue),
    recipesByDevices: column(devices, ({isCookbookEnabled, cmsDeviceId}) => ({
      isCookbookEnabled,
      cmsDeviceId,
    })),
  };
};

export const mapConfigToDeviceInfo = (catalogue?: DeviceCatalogue | null) =>
  catalogue ? byModel(catalogue, createDeviceInfo) : null;

// A model that stands in two entries belongs to the later one.
function byModel<T>(
  {categories}: DeviceCatalogue,
  read: (device: CatalogueDevice, category: CatalogueCategory) => T,
) {
  const table = emptyTable<T>();
  for (const category of categories ?? []) {
    for (const device of category.devices ?? []) {
      const value = unlessBroken(() => read(device, category));
      if (value === undefined) continue;
      for (const model of device.hardwareDeviceName ?? []) table[model] = value;
    }
  }
  return table;
}

// A model of which there is nothing to tell is left out.
function column<T>(
  devices: ByModel<CatalogueDevice> | null,
  read: (device: CatalogueDevice) => T | null | undefined,
) {
  if (!devices) return null;
  const table = emptyTable<T>();
  for (const [model, device] of Object.entries(devices)) {
    const value = unlessBroken(() => read(device));
    if (value !== null && value !== undefined) table[model] = value;
  }
  return table;
}

// A broken entry takes no other along. The phone keeps the catalogue: what failed here would fail at each start.
function unlessBroken<T>(read: () => T) {
  try {
    return read();
  } catch {
    return undefined;
  }
}

// Model names come from outside: without a prototype a table answers for its own keys alone.
function emptyTable<T>(): ByModel<T> {
  return Object.create(null);
}
