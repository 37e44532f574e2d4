import type {CommandConfig} from '@/shared/ble';
import type {
  DeviceCategoryEnum,
  DeviceProtocolEnum,
  FunctionEnum,
  IngredientModelNameEnum,
  PairingModeModelNameEnum,
  PresetOptionsEnum,
} from './enumerations';

/** What the appliances of each model can do, and how they are spoken to. */
export type DeviceCatalogue = {categories?: CatalogueCategory[]};

export type CatalogueCategory = {
  categoryId: DeviceCategoryEnum;
  categoryTitle: string;
  /** The address of a picture, or the name of an icon. */
  pictureUrl?: string;
  minimumAppVersion?: string;
  devices: CatalogueDevice[];
};

export type CatalogueDevice = {
  /** Every hardware model that the entry describes. */
  hardwareDeviceName: string[];
  deviceTitle: string;
  fullName: string;
  protocol: DeviceProtocolEnum;
  isDeviceManagmentScreenEnabled?: boolean;
  pairingMode?: {name: PairingModeModelNameEnum; priority?: number}[];
  instruction?: {id: number; title: string; imageUrl?: string; text: string}[];
  isCookbookEnabled?: boolean;
  /** The model's id among the recipes. */
  cmsDeviceId?: number;
  minimumAppVersion?: string;
  isSupported?: boolean;
  configuration?: CatalogueConfiguration;
};

export type CatalogueConfiguration = {
  documentation?: {id: number | string; name: string; annotation?: string; documentationUrl: string}[];
  functions?: FunctionEnum[];
  parameters?: CatalogueParameter[];
  presets?: CataloguePreset[];
  commands?: CommandConfig[];
};

/** The number that stands for a meaning among the values of one name. */
export type CatalogueParameter = {valueName: string; valueMeaning: string; value: number};

export type CataloguePreset = {
  presetNameId: string;
  name: string;
  program?: number;
  options?: PresetOptionsEnum[];
  command?: {values?: PresetValue[]; adjustmentRange?: {from: number; step: number; to: number}[]}[];
  ingredients?: {ingredientId: number | string; name: IngredientModelNameEnum; values?: PresetValue[]}[];
};

export type PresetValue = {name: string; value: number};
