/*
 * Builds the table of appliance families and their models that the rest of the cloud works from.
 * Each model entry joins its hardware names, protocol and pairing steps with the commands and
 * presets of its family. The table is turned once, at load, into categories for the catalogue and
 * into a flat list of models. Adding a device takes the protocol from that list, and the history
 * takes preset names from it.
 */
import type {Category} from '../../user';
import {cookbooks} from '../recipes';
import {coffeeMakerCommands, coffeeMakerPresets} from './coffee-maker';
import {ironCommands} from './iron';
import {kettle420Commands, kettleCommands, kettlePresets} from './kettle';
import type {Command} from './layout';
import {multiBakerCommands, multiBakerPresets} from './multi-baker';
import {multicookerCommands, multicookerPresets} from './multicooker';
import {ovenCommands, ovenPresets} from './oven';

/**
 * Only what every family's presets have in common. The fuller objects passed in keep their other
 * fields, such as options and command, when the catalogue is served.
 */
type Preset = {presetNameId: string; name: string};
type Document = {id: number; name: string; annotation: string; documentationUrl: string};
type Configuration = {functions: string[]; commands: Command[]; presets: Preset[]; documentation: Document[]};

/** How an appliance is made ready to be added. */
const instructions = {
  BLE: [
    {
      id: 1,
      title: 'Включите режим подключения',
      text: 'Нажмите и удерживайте кнопку включения, прибор подаст три коротких звуковых сигнала.',
    },
  ],
  WIFI: [
    {
      id: 1,
      title: 'Включите режим подключения',
      text: 'Удерживайте кнопку включения пять секунд, пока индикатор Wi-Fi не начнёт мигать.',
    },
    {
      id: 2,
      title: 'Подключитесь к сети прибора',
      text: 'В настройках Wi-Fi выберите сеть, название которой начинается с модели прибора, и вернитесь в приложение.',
    },
  ],
  TUYA: [
    {
      id: 1,
      title: 'Включите режим подключения',
      text: 'Удерживайте кнопку включения пять секунд, пока индикатор не начнёт быстро мигать.',
    },
  ],
};

/**
 * Every part may be left out, and model() then puts an empty list in its place.
 */
type Settings = Partial<Configuration> & {pairingMode?: string};

/** What a phone may say to an appliance by Bluetooth it learns from `commands`. Scales and the window robot have none. */
type SettingsOf = {BLE: [Settings & {commands: Command[]}]; WIFI: [Settings?]; TUYA: [Settings?]};

/**
 * The protocol decides what the last argument must be: for BLE the compiler demands settings with
 * commands, even an empty list, while WIFI and TUYA may leave the settings out. They are spread
 * last, so they replace the empty defaults. The pairing mode is taken out first and is served for
 * TUYA alone, as TY_EZ unless the model names another. The first hardware name goes into the full
 * name, so VT-A310V with VT-A320V becomes "Чайник VT-A310V".
 */
const model = <Protocol extends keyof SettingsOf>(
  names: string[],
  deviceTitle: string,
  protocol: Protocol,
  ...[{pairingMode = 'TY_EZ', ...configuration} = {}]: SettingsOf[Protocol]
) => ({
  hardwareDeviceName: names,
  deviceTitle,
  fullName: `${deviceTitle} ${names[0]}`,
  protocol,
  pairingMode: protocol === 'TUYA' ? [{name: pairingMode, priority: 1}] : [],
  instruction: instructions[protocol],
  isSupported: true,
  minimumAppVersion: '1.0.0',
  configuration: {
    documentation: [],
    functions: [],
    parameters: [],
    presets: [],
    commands: [],
    ...configuration,
  },
});

/** On the home's own web pages. */
const manual = (model: string) => [
  {id: 1, name: 'Руководство по эксплуатации', annotation: model, documentationUrl: '/web/manual'},
];

/**
 * Adds to the devices what depends on their family. A category without a cookbook gets
 * isCookbookEnabled false and an undefined cmsDeviceId. The picture address is filled in for each
 * request, since it depends on the host.
 */
const category = (categoryId: string, categoryTitle: string, devices: ReturnType<typeof model>[]) => ({
  categoryId,
  categoryTitle,
  pictureUrl: '',
  minimumAppVersion: '1.0.0',
  devices: devices.map(device => ({
    ...device,
    isCookbookEnabled: categoryId in cookbooks,
    cmsDeviceId: cookbooks[categoryId],
  })),
});

/**
 * Shared by several models, which spread it and then override a part: the radio models replace
 * functions, and the Wi-Fi one empties commands. An override must come after the spread, or the
 * shared value wins.
 */
const multicooker = {
  functions: ['SOUND', 'BLOCK'],
  commands: multicookerCommands,
  presets: multicookerPresets,
};

/** A few models of every family. */
const families: Record<Category, [title: string, models: ReturnType<typeof model>[]]> = {
  KETTLE: [
    'Чайники',
    [
      model(['VT-A310V', 'VT-A320V'], 'Чайник', 'BLE', {
        functions: ['SOUND', 'BLOCK', 'LIGHT', 'BOILING_TIME'],
        documentation: manual('VT-A310V'),
        commands: kettleCommands,
        presets: kettlePresets,
      }),
      model(['VT-E420V'], 'Чайник', 'BLE', {
        functions: ['SOUND', 'BLOCK'],
        commands: kettle420Commands,
        presets: kettlePresets,
      }),
      model(['JP605V'], 'Чайник', 'WIFI', {functions: ['SOUND', 'BLOCK'], presets: kettlePresets}),
    ],
  ],
  COFFEE: [
    'Кофеварки',
    [
      model(['LZP-C710V', 'LZP-C720V'], 'Кофеварка', 'BLE', {
        functions: ['AROMA', 'SOUND', 'BLOCK', 'CURRENT_TIME'],
        commands: coffeeMakerCommands,
        presets: coffeeMakerPresets,
      }),
    ],
  ],
  MULTICOOKER: [
    'Мультиварки',
    [
      model(['QAX-PBN531', 'HVN-P530V'], 'Мультиварка', 'BLE', {
        ...multicooker,
        functions: ['SOUND', 'BLOCK', 'RADIO'],
      }),
      model(['HVN-P510V', 'HVN-P520V'], 'Мультиварка', 'BLE', multicooker),
      model(['HVN-P590V'], 'Мультиварка', 'WIFI', {...multicooker, commands: []}),
    ],
  ],
  MULTIKITCHEN: ['Мультикухни', [model(['HVJ-U610V'], 'Мультикухня', 'BLE', multicooker)]],
  OVEN: [
    'Духовые шкафы',
    [
      model(['QAX-HTP641'], 'Духовой шкаф', 'BLE', {
        functions: ['AUTOLIGHT', 'OVEN_LIGHT', 'CONVECTION'],
        commands: ovenCommands,
        presets: ovenPresets,
      }),
      model(['GW-H820V'], 'Духовой шкаф', 'BLE', {commands: ovenCommands, presets: ovenPresets}),
    ],
  ],
  MULTIBAKER: [
    'Мультипекари',
    [
      model(['QAX-DWY751'], 'Мультипекарь', 'BLE', {
        commands: multiBakerCommands,
        presets: multiBakerPresets,
      }),
    ],
  ],
  IRON: ['Утюги', [model(['IRON-1'], 'Утюг', 'BLE', {commands: ironCommands})]],
  SCALES: [
    'Весы',
    [model(['8860Z'], 'Весы', 'BLE', {commands: []}), model(['QD-W910V'], 'Весы', 'BLE', {commands: []})],
  ],
  KITCHEN_SCALES: ['Кухонные весы', [model(['KITCHEN-1'], 'Кухонные весы', 'BLE', {commands: []})]],
  ROBOT_WIPER: ['Мойщики окон', [model(['WIPER-1'], 'Мойщик окон', 'BLE', {commands: []})]],
  VACUUM_CLEANER: ['Роботы-пылесосы', [model(['VACUUM-1'], 'Робот-пылесос', 'TUYA')]],
  AIR_PURIFIER: [
    'Очистители воздуха',
    [
      model(['AIR-1'], 'Очиститель воздуха', 'TUYA'),
      model(['AIR-2'], 'Очиститель воздуха', 'TUYA', {pairingMode: 'TY_AP'}),
    ],
  ],
  HUMIDIFIER: ['Увлажнители', [model(['HUMIDIFIER-1'], 'Увлажнитель', 'TUYA')]],
  PET_SUPPLIES: [
    'Товары для животных',
    [model(['FEEDER-1'], 'Кормушка', 'TUYA'), model(['FOUNTAIN-1'], 'Поилка для животных', 'TUYA')],
  ],
};

/**
 * The keys of families become the category ids, and the order in which they are written is the
 * order served.
 */
export const categories = Object.entries(families).map(([id, [title, devices]]) =>
  category(id, title, devices),
);

/**
 * Lookups here take the first entry that includes a hardware name, so a name should stand in one
 * entry only. These are the same device objects as in categories, not copies.
 */
export const models = categories.flatMap(({devices}) => devices);
