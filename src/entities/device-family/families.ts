import type {DeviceCategoryEnum} from '@/shared/api';
import type {DeviceRoute} from '@/shared/routes';
import type {IconName} from '@/shared/ui/icons';

export type Family = {
  route: DeviceRoute;
  caption: string;
  icon: IconName;
  /** The word that begins the names of its screens in the analytics. */
  word: string;
  /** The cloud keeps a history of its programs. */
  hasHistory?: true;
  /** It belongs to the Tuya platform: its pages need nothing of the catalogue. */
  isTuya?: true;
  /** The models that a gateway phone may manage. */
  gatewayModels?: readonly string[];
};

const rows = {
  COFFEE: {
    route: 'coffeeMaker',
    caption: 'Кофеварка',
    icon: 'IconDeviceCoffee',
    word: 'coffeemaker',
    hasHistory: true,
    gatewayModels: ['LZP-C710V', 'LZP-C720V'],
  },
  IRON: {
    route: 'iron',
    caption: 'Умный утюг',
    icon: 'IconDeviceIron',
    word: 'iron',
  },
  KETTLE: {
    route: 'kettle',
    caption: 'Умный чайник',
    icon: 'IconDeviceTeapot',
    word: 'teapot',
    hasHistory: true,
    gatewayModels: [
      ...['QAX-TWE415', 'QAX-TWE416', 'QAX-TWE417'],
      ...['VT-A310V', 'VT-A320V', 'VT-A330V', 'VT-A340V', 'VT-A370V'],
      ...['VT-E410V', 'VT-E420V', 'VT-E430V', 'VT-E440V', 'VT-E450V'],
    ],
  },
  KITCHEN_SCALES: {
    route: 'kitchenScales',
    caption: 'Умные весы',
    icon: 'IconDeviceScales',
    word: 'kitchenScales',
  },
  MULTICOOKER: {
    route: 'multiCooker',
    caption: 'Мультиварка',
    icon: 'IconDeviceCooker',
    word: 'multicooker',
    hasHistory: true,
    gatewayModels: [
      ...['QAX-PBN531', 'QAX-PBN532', 'QAX-PBN533', 'QAX-PBN534', 'QAX-PBN535'],
      ...['HVN-P510V', 'HVN-P520V', 'HVN-P530V'],
    ],
  },
  MULTIKITCHEN: {
    route: 'multiCooker',
    caption: 'Мультикухня',
    icon: 'IconDeviceCooker',
    word: 'multikitchen',
    hasHistory: true,
    gatewayModels: ['HVJ-U610V'],
  },
  MULTIBAKER: {
    route: 'multiBaker',
    caption: 'Мультиповар',
    icon: 'IconDeviceBaker',
    word: 'multibaker',
    hasHistory: true,
    gatewayModels: ['QAX-DWY751'],
  },
  OVEN: {
    route: 'oven',
    caption: 'Духовой шкаф',
    icon: 'IconDeviceOven',
    word: 'oven',
    hasHistory: true,
    gatewayModels: ['QAX-HTP641', 'GW-H820V'],
  },
  ROBOT_WIPER: {
    route: 'wiper',
    caption: 'Робот-мойщик окон',
    icon: 'IconDeviceWiper',
    word: 'wiper',
  },
  SCALES: {
    route: 'scales',
    caption: 'Умные весы',
    icon: 'IconDeviceScales',
    word: 'smartScale',
  },
  VACUUM_CLEANER: {
    route: 'vacuumCleaner',
    caption: 'Робот-пылесос',
    icon: 'IconDeviceVacuum',
    word: 'vacuumCleaner',
    isTuya: true,
  },
  AIR_PURIFIER: {
    route: 'airCleaner',
    caption: 'Очиститель воздуха',
    icon: 'IconUv',
    word: 'airCleaner',
    isTuya: true,
  },
  HUMIDIFIER: {
    route: 'humidifier',
    caption: 'Увлажнитель',
    icon: 'IconDeviceHumidifier',
    word: 'humidifier',
    isTuya: true,
  },
  PET_SUPPLIES: {
    route: 'petSupplies',
    caption: 'Товары для животных',
    icon: 'IconCorvaneC',
    word: 'petSupplies',
    isTuya: true,
  },
} as const satisfies Record<DeviceCategoryEnum, Family>;

/** All that the rest of the app knows of a family of appliances, by the category that the cloud gives. */
export const families: Record<DeviceCategoryEnum, Family> = rows;

type Rows = typeof rows;

/** The families of the Tuya platform. */
export type TuyaCategory = {
  [Category in keyof Rows]: Rows[Category] extends {isTuya: true} ? Category : never;
}[keyof Rows];

/** A category from outside: a push, a link, the cloud. */
export const isDeviceCategory = (category: unknown): category is DeviceCategoryEnum =>
  typeof category === 'string' && Object.hasOwn(families, category);
