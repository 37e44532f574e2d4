/*
 * Flattens one catalogue device and its category into the record that pages read about a model.
 * What the cloud may leave out gets a value here: no documentation, an empty list; no flag, false.
 * Only protocolType can still come out undefined.
 */
import type {
  CatalogueCategory,
  CatalogueConfiguration,
  CatalogueDevice,
  DeviceCategoryEnum,
  DeviceProtocolEnum,
  PairingModeModelNameEnum,
} from '@/shared/api';
import {type InstructionStep, mapInstructions} from './instructions';

export type DeviceInfo = {
  type: DeviceCategoryEnum;
  /** The last word of the long name. */
  shortName: string;
  longName: string;
  categoryName: string;
  protocol: DeviceProtocolEnum;
  /** The way to pair that the cloud likes best. */
  protocolType?: PairingModeModelNameEnum;
  documentation: NonNullable<CatalogueConfiguration['documentation']>;
  instructions: InstructionStep[];
  isDeviceManagmentScreenEnabled: boolean;
};

export const createDeviceInfo = (
  {fullName, ...device}: CatalogueDevice,
  {categoryId}: CatalogueCategory,
): DeviceInfo => ({
  type: categoryId,
  shortName: fullName.split(' ').at(-1) ?? '',
  longName: fullName,
  categoryName: device.deviceTitle,
  protocol: device.protocol,
  protocolType: firstPairingMode(device.pairingMode),
  documentation: device.configuration?.documentation ?? [],
  instructions: mapInstructions(device.instruction),
  isDeviceManagmentScreenEnabled: device.isDeviceManagmentScreenEnabled ?? false,
});

// A mode without a priority keeps its place beside any other.
const firstPairingMode = (modes: CatalogueDevice['pairingMode']) => {
  // No list at all gives this mode, while an empty list gives undefined.
  if (!modes) return 'TY_EZ';
  // sort works in place, so the copy keeps the catalogue's own array as it came. The lowest number
  // wins: of priorities 3 and 1 the 1 comes first. A priority of 0 counts as none.
  const ordered = [...modes].sort((a, b) => (a.priority && b.priority ? a.priority - b.priority : 0));
  return ordered[0]?.name;
};
