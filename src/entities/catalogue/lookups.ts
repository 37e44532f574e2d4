import {createContext, useContext, useMemo} from 'react';
import type {Command} from '@/shared/ble';
import {useGetDevicesCategories} from './queries';
import {type ByModel, createDeviceTables, type DeviceTables, mapConfigToDeviceInfo} from './tables';

/** Whoever keeps the catalogue provides its tables here. */
export const DeviceConfigContext = createContext<DeviceTables>(createDeviceTables(null));

type Model = {hardwareDeviceName: string};

export const useDevicesAvailableConfig = () => {
  const {availableDevices} = useContext(DeviceConfigContext);
  return {isDeviceConfigAvailable: (model: string) => availableDevices?.includes(model) ?? false};
};

/** The commands of a model, by name; null for one without. */
export const useDeviceCommands = ({hardwareDeviceName}: Model) =>
  ofModel(useContext(DeviceConfigContext).commandsByDevices, hardwareDeviceName);

/**
 * Of these the named ones, those that the model lacks left undefined. For callers of their own: the app's pages order by
 * name, through `useLink`.
 */
export const useDevicesConfig = <const Name extends string>({
  commandNames,
  hardwareDeviceName,
}: Model & {commandNames: Name[]}) => {
  const offered = useDeviceCommands({hardwareDeviceName});
  const commands =
    offered &&
    (Object.fromEntries(commandNames.map(name => [name, offered[name]])) as Partial<Record<Name, Command>>);
  return {commands};
};

export const useDevicesFunctions = ({hardwareDeviceName}: Model) => ({
  functions: ofModel(useContext(DeviceConfigContext).functionsByDevices, hardwareDeviceName),
});

export const useDevicesParameters = ({hardwareDeviceName}: Model) => ({
  parameters: ofModel(useContext(DeviceConfigContext).parametersByDevices, hardwareDeviceName),
});

export const useDevicesPresets = ({hardwareDeviceName}: Model) => ({
  presets: ofModel(useContext(DeviceConfigContext).presetsByDevices, hardwareDeviceName),
});

export const useDevicesRecipes = ({hardwareDeviceName}: Model) =>
  ofModel(useContext(DeviceConfigContext).recipesByDevices, hardwareDeviceName);

/** What is known of the user's own models. */
export const useGetDeviceInfoMapper = () => useContext(DeviceConfigContext).infoByDevices;

/** The same of all models there are, for appliances that are yet to be added; null until the cloud has answered. */
export const useDeviceInfoMapper = () => {
  const catalogue = useGetDevicesCategories().data?.data;
  return useMemo(() => mapConfigToDeviceInfo(catalogue), [catalogue]);
};

function ofModel<T>(rows: ByModel<T> | null, model: string): T | null {
  return rows?.[model] ?? null;
}
