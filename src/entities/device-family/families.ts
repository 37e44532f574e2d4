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
  /** Its appliances reach the cloud through the maker's broker, if they have Wi-Fi. */
  hasBroker: boolean;
  /** The reading that proves that a Wi-Fi appliance, just set up, has reached the cloud. Null: nobody checks. */
  signOfLife: 'kettleState' | 'state' | null;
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
    hasBroker: true,
    signOfLife: null,
    hasHistory: true,
    gatewayModels: ['LZP-C710V', 'LZP-C720V'],
  },
  IRON: {
    route: 'iron',
    caption: 'Умный утюг',
    icon: 'IconDeviceIron',
    word: 'iron',
    hasBroker: true,
    signOfLife: null,
  },
  KETTLE: {
    route: 'kettle',
    caption: 'Умный чайник',
    icon: 'IconDeviceTeapot',
    word: 'teapot',
    hasBroker: true,
    signOfLife: 'kettleState',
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
    hasBroker: true,
    signOfLife: null,
  },
  MULTICOOKER: {
    route: 'multiCooker',
    caption: 'Мультиварка',
    icon: 'IconDeviceCooker',
    word: 'multicooker',
    hasBroker: true,
    signOfLife: 'state',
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
    hasBroker: true,
    signOfLife: null,
    hasHistory: true,
    gatewayModels: ['HVJ-U610V'],
  },
  MULTIBAKER: {
    route: 'multiBaker',
    caption: 'Мультиповар',
    icon: 'IconDeviceBaker',
    word: 'multibaker',
    hasBroker: true,
    signOfLife: null,
    hasHistory: true,
    gatewayModels: ['QAX-DWY751'],
  },
  OVEN: {
    route: 'oven',
    caption: 'Духовой шкаф',
    icon: 'IconDeviceOven',
    word: 'oven',
    hasBroker: true,
    signOfLife: null,
    hasHistory: true,
    gatewayModels: ['QAX-HTP641', 'GW-H820V'],
  },
  ROBOT_WIPER: {
    route: 'wiper',
    caption: 'Робот-мойщик окон',
    icon: 'IconDeviceWiper',
    word: 'wiper',
    hasBroker: true,
    signOfLife: null,
  },
  SCALES: {
    route: 'scales',
    caption: 'Умные весы',
    icon: 'IconDeviceScales',
    word: 'smartScale',
    hasBroker: false,
    signOfLife: null,
  },
  VACUUM_CLEANER: {
    route: 'vacuumCleaner',
    caption: 'Робот-пылесос',
    icon: 'IconDeviceVacuum',
    word: 'vacuumCleaner',
    hasBroker: false,
    signOfLife: null,
    isTuya: true,
  },
  AIR_PURIFIER: {
    route: 'airCleaner',
    caption: 'Очиститель воздуха',
    icon: 'IconUv',
    word: 'airCleaner',
    hasBroker: false,
    signOfLife: null,
    isTuya: true,
  },
  HUMIDIFIER: {
    route: 'humidifier',
    caption: 'Увлажнитель',
    icon: 'IconDeviceHumidifier',
    word: 'humidifier',
    hasBroker: false,
    signOfLife: null,
    isTuya: true,
  },
  PET_SUPPLIES: {
    route: 'petSupplies',
    caption: 'Товары для животных',
    icon: 'IconCorvaneC',
    word: 'petSupplies',
    hasBroker: false,
    signOfLife: null,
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
