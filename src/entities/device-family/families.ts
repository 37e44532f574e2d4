import type {IconName} from '@/shared/ui/icons';

type Family = {
  route: string;
  caption: string;
  icon: IconName;
  /** The word that begins the names of its screens in the analytics. */
  word: string;
};

/** What differs between the kinds of appliances outside their own pages, by the category that the cloud gives. */
export const families = {
  COFFEE: {route: 'coffeeMaker', caption: 'Кофеварка', icon: 'IconDeviceCoffee', word: 'coffeemaker'},
  IRON: {route: 'iron', caption: 'Умный утюг', icon: 'IconDeviceIron', word: 'iron'},
  KETTLE: {route: 'kettle', caption: 'Умный чайник', icon: 'IconDeviceTeapot', word: 'teapot'},
  KITCHEN_SCALES: {
    route: 'kitchenScales',
    caption: 'Умные весы',
    icon: 'IconDeviceScales',
    word: 'kitchenScales',
  },
  MULTICOOKER: {route: 'multiCooker', caption: 'Мультиварка', icon: 'IconDeviceCooker', word: 'multicooker'},
  MULTIKITCHEN: {
    route: 'multiCooker',
    caption: 'Мультикухня',
    icon: 'IconDeviceCooker',
    word: 'multikitchen',
  },
  MULTIBAKER: {route: 'multiBaker', caption: 'Мультиповар', icon: 'IconDeviceBaker', word: 'multibaker'},
  OVEN: {route: 'oven', caption: 'Духовой шкаф', icon: 'IconDeviceOven', word: 'oven'},
  ROBOT_WIPER: {route: 'wiper', caption: 'Робот-мойщик окон', icon: 'IconDeviceWiper', word: 'wiper'},
  SCALES: {route: 'scales', caption: 'Умные весы', icon: 'IconDeviceScales', word: 'smartScale'},
  VACUUM_CLEANER: {
    route: 'vacuumCleaner',
    caption: 'Робот-пылесос',
    icon: 'IconDeviceVacuum',
    word: 'vacuumCleaner',
  },
  AIR_PURIFIER: {route: 'airCleaner', caption: 'Очиститель воздуха', icon: 'IconUv', word: 'airCleaner'},
  HUMIDIFIER: {route: 'humidifier', caption: 'Увлажнитель', icon: 'IconDeviceHumidifier', word: 'humidifier'},
  PET_SUPPLIES: {
    route: 'petSupplies',
    caption: 'Товары для животных',
    icon: 'IconCorvaneC',
    word: 'petSupplies',
  },
} as const satisfies Record<string, Family>;

export type DeviceCategory = keyof typeof families;

/** A category from outside: a push, a link, the cloud. */
export const isDeviceCategory = (category: unknown): category is DeviceCategory =>
  typeof category === 'string' && Object.hasOwn(families, category);
