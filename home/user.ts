export type User = {
  phoneNumber: string;
  password: string;
  profile: Profile;
  /** Has asked for the account to be deleted. */
  isLeaving?: boolean;
  /** Which notifications are wanted; all of them until the user says otherwise. */
  notifications?: Record<string, boolean>;
  /** What has been sent to the user, newest first. */
  inbox: Notification[];
  rooms: {id: string; roomName: string}[];
  devices: Device[];
  /** What the body scales know of their user. */
  biometrics: {
    sex?: string;
    height?: number;
    bodyType?: string;
    birthDate?: string;
    targetWeight?: number;
  };
  weighings: Weighing[];
  /** The user's own, for the kitchen scales; nutrition is that of 100 grams. */
  products: Product[];
};

type Product = {
  id: string;
  name: string;
  calories: number;
  proteinGrams: number;
  fatGrams: number;
  carbohydratesGrams: number;
  shared: boolean;
};

export type Weighing = {
  id: number;
  date: string;
  /** Grams. */
  weight: number;
  bmi: number;
  impedance?: {boneMassGrams: number; fatPercent: number; muscleMassGrams: number; waterPercent: number};
};

type Notification = {
  id: string;
  title: string;
  content: string;
  isRead: boolean;
  createDate: string;
  /** Read marks of a broadcast go by this. */
  broadcastId?: string;
  imageUrl?: string;
  deviceCategory?: string;
  userDeviceId?: string;
  actionUrl?: string;
};

type Profile = {
  firstName: string;
  lastName: string;
  middleName: string;
  email: string;
  isMarketingConsentPermitted: boolean;
};

/** The families of appliances. */
export type Category =
  | 'AIR_PURIFIER'
  | 'COFFEE'
  | 'HUMIDIFIER'
  | 'IRON'
  | 'KETTLE'
  | 'KITCHEN_SCALES'
  | 'MULTIBAKER'
  | 'MULTICOOKER'
  | 'MULTIKITCHEN'
  | 'OVEN'
  | 'PET_SUPPLIES'
  | 'ROBOT_WIPER'
  | 'SCALES'
  | 'VACUUM_CLEANER';

/** A device as the cloud lists it. */
export type Device = {
  id: string;
  connectionPin: string;
  name: string;
  modelType: string;
  categoryType: Category;
  macAddress: string;
  hardwareId: string;
  roomId: string;
  isOwner: boolean;
  managedByGateway: boolean;
  isShowStatus: boolean;
  protocol: 'BLE' | 'WIFI' | 'TUYA';
  categoryPictureURL: string;
};
