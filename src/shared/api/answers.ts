import type {
  CreateUserProductRequest,
  Impedance,
  NotificationSettings,
  ReadProfileBiometricsResponse,
} from './bodies';
import type {DeviceCatalogue} from './catalogue';
import type {
  DeviceCategoryEnum,
  DeviceProtocolEnum,
  MulticookerWorkMode,
  ProductsSourcesEnum,
} from './enumerations';
import type {CookingTag, RecipeCategory, RecipeDetails, RecipeSearchResult} from './recipes';

/**
 * The bodies of the answers, as far as the app reads them. Nobody has checked them: whoever keeps a value looks at it
 * first. Of the operations not named here the app reads only whether they succeeded.
 */
export type Answers = {
  getV1Anthropometrics: {anthropometrics?: AnthropometricsItem[]};
  getV1CommandsFirmwareVersion: {firmwareVer?: number; latestFirmwareVersion?: number};
  getV1CommandsKettleReadState: WiFiKettleState;
  getV1CommandsOtaProgress: {percent?: number};
  getV1CommandsState: WiFiMultiCookerState;
  getV1Devices: {devices: UserDevice[]};
  getV1DevicesCategories: DeviceCatalogue;
  getV1DevicesConfiguration: DeviceCatalogue;
  getV1DevicesHistory: {history: DeviceHistoryEntry[]};
  getV1DevicesShareLink: {sharingLink?: string};
  getV1DevicesShareUsers: {users: ShareUser[]};
  getV1Notifications: {notifications: NotificationRecord[]; total: number};
  getV1NotificationsCheck: {isUnread: boolean};
  getV1NotificationsFocus: NotificationRecord;
  getV1NotificationsSettings: NotificationSettings;
  getV1Products: {products: Product[]; total: number};
  getV1ProductsMy: {userProducts: UserProduct[]};
  getV1Profile: ReadProfileResponse;
  getV1RecipesGet: RecipeDetails;
  getV1RecipesGetCategory: RecipeCategory[];
  getV1RecipesGetCookingTags: CookingTag[];
  getV1Rooms: {rooms: {id: string; roomName: string}[]};
  getV1TuyaCredentials: {email?: string; password?: string};
  getV1UserProfileBiometrics: ReadProfileBiometricsResponse;
  getV1WeightHistory: {history: WeightHistoryEntry[]};
  postV1AccessRecovery: CreateRegistrationResponse;
  postV1AccessRecoveryConfirmation: {recoveryToken: string};
  postV1DevicesShare: UserDevice;
  postV1GatewaysRpc: {
    /** The appliance's answer as JSON in base64. */
    body?: string;
  };
  postV1Login: CreateAuthCredentialsResponse;
  postV1RecipesSearchRecipe: RecipeSearchResult;
  postV1Refresh: CreateAuthCredentialsResponse;
  postV1Registration: CreateRegistrationResponse;
  postV1RegistrationCompletion: CreateAuthCredentialsResponse;
  postV1RegistrationConfirmation: CreateRegistrationConfirmationResponse;
  postV1TuyaRegistration: {login: string; password: string};
  postV1TuyaVerifyEmail: {attemptToken: string};
  postV1TuyaVerifyEmailConfirm: {password: string};
};

export type CreateAuthCredentialsResponse = {accessToken: string; refreshToken: string; logoutToken: string};

export type CreateRegistrationResponse = {
  attemptToken: string;
  otpAttemptsRemain: number;
  /** Seconds before a new code may be asked for. */
  resendOtpTimeout: number;
  /** Seconds for which the code serves. */
  durationOtp: number;
};

export type CreateRegistrationConfirmationResponse = {
  registrationToken: string;
  /** What the cloud already knows of the phone's owner. */
  externalProfile?: {firstName?: string; lastName?: string; middleName?: string; email?: string};
};

export type ReadProfileResponse = {
  id: string;
  name?: string;
  surname?: string;
  middleName?: string;
  email?: string;
  phoneNumber?: string;
  isMarketingConsentPermitted?: boolean;
};

export type UserDevice = {
  id: string;
  /** The pairing token in base64. */
  connectionPin: string;
  name: string;
  modelType: string;
  categoryType: DeviceCategoryEnum;
  macAddress: string;
  hardwareId: string;
  roomId: string;
  isOwner: boolean;
  managedByGateway: boolean;
  isShowStatus: boolean;
  protocol: DeviceProtocolEnum;
  categoryPictureURL?: string;
};

export type DeviceHistoryEntry = {id: string; name: string; date: string};

export type ShareUser = {userId: number | string; name: string; surname: string};

export type WiFiMultiCookerState = {
  programId: number | string;
  workMode: MulticookerWorkMode;
  cookTemperature: number;
  /** Whole minutes, as is the delay. */
  remainTime: number;
  delayTime: number;
  lock: boolean;
  mute: boolean;
};

export type WiFiKettleState = {
  /** 0 idle, 1 boiling, 2 heating to the temperature kept, 3 boiling before keeping warm. */
  state: number;
  isBoiling: boolean;
  /** The one to keep; 0 when the kettle only boils. */
  temperature: number;
  currentTemperature: number;
  boilingDuration: number;
  isBlocked: boolean;
  isSound: boolean;
  program?: number;
  timeSeconds?: number;
  isHeating?: boolean;
  remainingTimeHours?: number;
  remainingTimeMinutes?: number;
  error?: boolean;
};

export type NotificationRecord = {
  id: string;
  /** Read marks of a broadcast go by this. */
  broadcastId?: string;
  title: string;
  content: string;
  isRead: boolean;
  createDate: string;
  imageUrl?: string;
  deviceCategory?: DeviceCategoryEnum;
  userDeviceId?: string;
  actionUrl?: string;
};

export type Product = Omit<CreateUserProductRequest, 'shared'> & {
  id: number | string;
  source?: ProductsSourcesEnum;
};

export type UserProduct = CreateUserProductRequest & {id: number | string};

/** Null marks what the chart has no place for. */
export type AnthropometricsItem = {
  date: string | null;
  averageWeight: number | null;
  bmi: number | null;
  impedance?: Impedance;
};

export type WeightHistoryEntry = {id: number | string; weight: number; date: string};
