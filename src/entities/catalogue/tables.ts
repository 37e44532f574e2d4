/*
 * Turns the catalogue, a tree of categories and devices, into flat tables in which a model name is
 * enough to find an answer. The devices are first spread out by model, and most tables are then
 * drawn from that one. Device info is read from the catalogue itself, because it needs the
 * category as well. A null catalogue stays null all the way through, which keeps "no catalogue
 * yet" apart from a catalogue without rows.
 */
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

type Entries = ByModel<CatalogueDevice> | null;

/**
 * Every call builds all tables anew, so a caller that renders should keep the result for as long
 * as the catalogue is the same object, as the provider does.
 */
export const createDeviceTables = (catalogue: DeviceCatalogue | null): DeviceTables => {
  const entries = mapConfigToKeyValue(catalogue)?.devices ?? null;
  return {
    availableDevices: mapConfigToAvailableDevices(entries),
    commandsByDevices: mapConfigToCommands(entries),
    functionsByDevices: mapConfigToFunctions(entries),
    parametersByDevices: mapConfigToParameters(entries),
    presetsByDevices: mapConfigToPresets(entries),
    infoByDevices: mapConfigToDeviceInfo(catalogue),
    recipesByDevices: mapConfigToRecipesByDevices(entries),
  };
};

/**
 * All names of a device lead to the same object: names K1 and K2 give two keys and one shared
 * value.
 */
export const mapConfigToKeyValue = (catalogue: DeviceCatalogue | null) =>
  catalogue && {devices: byModel(catalogue, device => device)};

/**
 * Takes undefined too, which is what a query holds before its first answer.
 */
export const mapConfigToDeviceInfo = (catalogue?: DeviceCatalogue | null) =>
  catalogue ? byModel(catalogue, createDeviceInfo) : null;

export const mapConfigToAvailableDevices = (entries: Entries) => entries && Object.keys(entries);

/**
 * The creator runs once for each model name, so a device with two names has its commands built
 * twice, in separate objects.
 */
export const mapConfigToCommands = (entries: Entries, commandsCreator = createDeviceCommands) =>
  column(entries, device => commandsCreator({deviceConfig: device}).commands);

export const mapConfigToFunctions = (entries: Entries) =>
  column(entries, ({configuration}) => configuration?.functions);

export const mapConfigToParameters = (entries: Entries) =>
  column(entries, ({configuration}) => configuration?.parameters);

export const mapConfigToPresets = (entries: Entries) =>
  column(entries, ({configuration}) => configuration?.presets);

/**
 * The row is an object even when both fields are undefined, so no model is left out here, unlike
 * in the other columns.
 */
export const mapConfigToRecipesByDevices = (entries: Entries) =>
  column(entries, ({isCookbookEnabled, cmsDeviceId}) => ({isCookbookEnabled, cmsDeviceId}));

// A model that stands in two entries belongs to the later one.
function byModel<T>(
  {categories}: DeviceCatalogue,
  read: (device: CatalogueDevice, category: CatalogueCategory) => T,
) {
  const table = emptyTable<T>();
  for (const category of categories) {
    for (const device of category.devices) {
      // Read once for each device, before its names are walked, so that they share one value. A
      // device without names adds no row.
      const value = read(device, category);
      for (const model of device.hardwareDeviceName) table[model] = value;
    }
  }
  return table;
}

// A model of which there is nothing to tell is left out.
function column<T>(entries: Entries, read: (device: CatalogueDevice) => T | null | undefined) {
  if (!entries) return null;
  const table = emptyTable<T>();
  for (const [model, device] of Object.entries(entries)) {
    const value = read(device);
    // Only null and undefined drop the model. An empty list keeps its row, so "has none" can be
    // told from "not said".
    if (value !== null && value !== undefined) table[model] = value;
  }
  return table;
}

// Model names come from outside: without a prototype a table answers for its own keys alone.
function emptyTable<T>(): ByModel<T> {
  return Object.create(null);
}
