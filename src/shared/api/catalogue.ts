import type {CommandConfig, FieldConfig} from '@/shared/ble';
import {
  flag,
  id,
  list,
  listOrNone,
  number,
  numeric,
  openText,
  orElse,
  record,
  type Shape,
  type Shaped,
  text,
} from '@/shared/lib/shape';
import type {
  DeviceCategoryEnum,
  DeviceProtocolEnum,
  FunctionEnum,
  IngredientModelNameEnum,
  PairingModeModelNameEnum,
  PresetOptionsEnum,
} from './enumerations';

/** The number that stands for a meaning among the values of one name. */
const parameter = record({valueName: text, valueMeaning: text, value: number});

const presetValue = record({name: text, value: number});

const preset = record(
  {
    /** The history of finished programs knows one without an id as "0". */
    presetNameId: orElse(id, '0'),
    name: orElse(text, ''),
  },
  {
    program: number,
    options: list(openText<PresetOptionsEnum>()),
    command: list(
      record(
        {},
        {
          values: list(presetValue),
          adjustmentRange: list(record({from: number, step: number, to: number})),
        },
      ),
    ),
    ingredients: list(
      record({ingredientId: id, name: openText<IngredientModelNameEnum>()}, {values: list(presetValue)}),
    ),
  },
);

const field: Shape<FieldConfig> = value =>
  record({name: text, index: number, size: number, type: text}, {fields: list(field)})(value) ?? group(value);

/** Only its parts are values: it needs neither a size nor a type. */
const group = record({name: text, index: number, size: () => 0, type: () => '', fields: list(field)});

const payload = record({size: number}, {fields: list(field)});

const command: Shape<CommandConfig> = record(
  {name: text, request: payload, response: payload},
  {commandId: numeric},
);

const configuration = record(
  {},
  {
    documentation: list(record({id, name: orElse(text, ''), documentationUrl: text}, {annotation: text})),
    functions: list(openText<FunctionEnum>()),
    parameters: list(parameter),
    presets: list(preset),
    commands: list(command),
  },
);

const device = record(
  {
    /** Every hardware model that the entry describes. */
    hardwareDeviceName: list(text),
    deviceTitle: orElse(text, ''),
    fullName: orElse(text, ''),
    protocol: openText<DeviceProtocolEnum>(),
  },
  {
    isDeviceManagmentScreenEnabled: flag,
    pairingMode: list(record({name: openText<PairingModeModelNameEnum>()}, {priority: number})),
    instruction: list(record({id, title: orElse(text, ''), text: orElse(text, '')}, {imageUrl: text})),
    isCookbookEnabled: flag,
    /** The model's id among the recipes. */
    cmsDeviceId: numeric,
    minimumAppVersion: text,
    isSupported: flag,
    configuration,
  },
);

const category = record(
  {
    categoryId: openText<DeviceCategoryEnum>(),
    categoryTitle: orElse(text, ''),
    devices: listOrNone(device),
  },
  {
    /** The address of a picture, or the name of an icon. */
    pictureUrl: text,
    minimumAppVersion: text,
  },
);

/** What the appliances of each model can do, and how they are spoken to. */
export const deviceCatalogue = record({categories: list(category)});

/** The same of all models there are. Here an absent list costs nobody what the phone keeps. */
export const modelsToAdd = record({categories: listOrNone(category)});

export type DeviceCatalogue = Shaped<typeof deviceCatalogue>;
export type CatalogueCategory = Shaped<typeof category>;
export type CatalogueDevice = Shaped<typeof device>;
export type CatalogueConfiguration = Shaped<typeof configuration>;
export type CatalogueParameter = Shaped<typeof parameter>;
export type CataloguePreset = Shaped<typeof preset>;
