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

type ConfigDevices = ByModel<CatalogueDevice> | null | undefined;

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
  const devices = mapConfigToKeyValue(catalogue)?.devices;
  return {
    availableDevices: mapConfigToAvailableDevices(devices),
    commandsByDevices: mapConfigToCommands(devices, createDeviceCommands),
    functionsByDevices: mapConfigToFunctions(devices),
    parametersByDevices: mapConfigToParameters(devices),
    presetsByDevices: mapConfigToPresets(devices),
    infoByDevices: mapConfigToDeviceInfo(catalogue),
    recipesByDevices: mapConfigToRecipesByDevices(devices),
  };
};

export const mapConfigToKeyValue = (catalogue?: DeviceCatalogue | null) =>
  catalogue ? {devices: byModel(catalogue, device => device)} : null;

export const mapConfigToDeviceInfo = (catalogue?: DeviceCatalogue | null) =>
  catalogue ? byModel(catalogue, createDeviceInfo) : null;

export const mapConfigToAvailableDevices = (devices: ConfigDevices) =>
  devices ? Object.keys(devices) : null;

export const mapConfigToCommands = (devices: ConfigDevices, commandsCreator: typeof createDeviceCommands) =>
  column(devices, deviceConfig => commandsCreator({deviceConfig}).commands);

export const mapConfigToFunctions = (devices: ConfigDevices) =>
  column(devices, ({configuration}) => configuration?.functions);

export const mapConfigToParameters = (devices: ConfigDevices) =>
  column(devices, ({configuration}) => configuration?.parameters);

export const mapConfigToPresets = (devices: ConfigDevices) =>
  column(devices, ({configuration}) => configuration?.presets);

export const mapConfigToRecipesByDevices = (devices: ConfigDevices) =>
  column(devices, ({isCookbookEnabled, cmsDeviceId}) => ({isCookbookEnabled, cmsDeviceId}));

// A model that stands in two entries belongs to the later one.
function byModel<T>(
  {categories}: DeviceCatalogue,
  read: (device: CatalogueDevice, category: CatalogueCategory) => T,
) {
  const table = emptyTable<T>();
  for (const category of categories ?? []) {
    for (const device of category.devices ?? []) {
      const value = read(device, category);
      for (const model of device.hardwareDeviceName ?? []) table[model] = value;
    }
  }
  return table;
}

// A model of which there is nothing to tell is left out.
function column<T>(devices: ConfigDevices, read: (device: CatalogueDevice) => T | null | undefined) {
  if (!devices) return null;
  const table = emptyTable<T>();
  for (const [model, device] of Object.entries(devices)) {
    const value = read(device);
    if (value !== null && value !== undefined) table[model] = value;
  }
  return table;
}

// Model names come from outside: without a prototype a table answers for its own keys alone.
function emptyTable<T>(): ByModel<T> {
  return Object.create(null);
}
