import {
  date,
  flag,
  id,
  list,
  listOrNone,
  number,
  numeric,
  oneOf,
  openText,
  orElse,
  record,
  type Shape,
  type Shaped,
  text,
} from '@/shared/lib/shape';
import {deviceCatalogue, modelsToAdd} from './catalogue';
import {
  BodyType,
  type DeviceCategoryEnum,
  type DeviceProtocolEnum,
  type MulticookerWorkMode,
  type ProductsSourcesEnum,
  Sex,
} from './enumerations';
import {pageOf} from './page-of';
import {cookingTag, recipeCategory, recipeDetails, recipeSearchResult} from './recipes';

const tokens = record({accessToken: text, refreshToken: text, logoutToken: text});

const codeSent = record({
  attemptToken: text,
  otpAttemptsRemain: number,
  /** Seconds before a new code may be asked for. */
  resendOtpTimeout: number,
  /** Seconds for which the code serves. */
  durationOtp: number,
});

const phoneConfirmed = record(
  {registrationToken: text},
  {
    /** What the cloud already knows of the phone's owner. */
    externalProfile: record({}, {firstName: text, lastName: text, middleName: text, email: text}),
  },
);

const profile = record(
  {},
  {
    name: text,
    surname: text,
    middleName: text,
    email: text,
    phoneNumber: text,
    isMarketingConsentPermitted: flag,
  },
);

/** Read and written alike; a change carries only the fields that change. */
const biometrics = record(
  {},
  {
    sex: oneOf(Object.values(Sex)),
    /** Centimetres. */
    height: number,
    bodyType: oneOf(Object.values(BodyType)),
    birthDate: date,
    /** Grams; 0 is no target. */
    targetWeight: numeric,
  },
);

const userDevice = record(
  {
    id,
    modelType: orElse(text, ''),
    /** Without one it is an appliance that this version of the app doesn't know. */
    categoryType: orElse(openText<DeviceCategoryEnum>(), '' as DeviceCategoryEnum),
    /** The pairing token in base64. */
    connectionPin: orElse(text, ''),
    name: orElse(text, ''),
    macAddress: orElse(text, ''),
    hardwareId: orElse(id, ''),
    roomId: orElse(id, ''),
    isOwner: orElse(flag, false),
    managedByGateway: orElse(flag, false),
    isShowStatus: orElse(flag, false),
  },
  {protocol: openText<DeviceProtocolEnum>(), categoryPictureURL: text},
);

/** Only null says that there are none: with a device the phone forgets the programs that it keeps for it. */
const devicesOrNull: Shape<Shaped<typeof userDevice>[]> = value =>
  value === null ? [] : list(userDevice)(value);

const historyEntry = record({id, name: orElse(text, ''), date});

const shareUser = record({userId: id, name: orElse(text, ''), surname: orElse(text, '')});

const wifiMulticookerState = record({
  programId: orElse(id, ''),
  workMode: orElse(openText<MulticookerWorkMode>(), 'IDLE'),
  cookTemperature: orElse(number, 0),
  /** Whole minutes, as is the delay. */
  remainTime: orElse(number, 0),
  delayTime: orElse(number, 0),
  lock: orElse(flag, false),
  mute: orElse(flag, false),
});

const wifiKettleState = record(
  {
    /** 0 idle, 1 boiling, 2 heating to the temperature kept, 3 boiling before keeping warm. */
    state: number,
    isBoiling: orElse(flag, false),
    /** The one to keep; 0 when the kettle only boils. */
    temperature: orElse(number, 0),
    currentTemperature: orElse(number, 0),
    boilingDuration: orElse(number, 0),
    isBlocked: orElse(flag, false),
    isSound: orElse(flag, false),
  },
  {
    program: number,
    timeSeconds: number,
    isHeating: flag,
    remainingTimeHours: number,
    remainingTimeMinutes: number,
    error: flag,
  },
);

export const notificationRecord = record(
  {id, title: orElse(text, ''), content: orElse(text, ''), isRead: orElse(flag, false)},
  {
    /** Read marks of a broadcast go by this. */
    broadcastId: id,
    createDate: date,
    imageUrl: text,
    deviceCategory: openText<DeviceCategoryEnum>(),
    userDeviceId: id,
    actionUrl: text,
  },
);

const notificationSettings = record(
  {},
  {
    isNotificationEnabled: flag,
    isSystemNotificationEnabled: flag,
    isMarketingNotificationEnabled: flag,
    isDeviceNotificationEnabled: flag,
  },
);

/** Energy and nutrients are those of 100 grams. */
const nutrition = {
  name: text,
  calories: number,
  proteinGrams: number,
  fatGrams: number,
  carbohydratesGrams: number,
};

export const product = record({...nutrition, id}, {source: openText<ProductsSourcesEnum>()});

const userProduct = record({
  ...nutrition,
  id,
  /** Offered to all users. */
  shared: orElse(flag, false),
});

const impedance = record({
  /** Whole kilograms, as is the muscle mass, whatever their names say. */
  boneMassGrams: number,
  muscleMassGrams: number,
  fatPercent: number,
  waterPercent: number,
});

/** Null marks what the chart has no place for. */
const anthropometricsItem = record(
  {date: orElse(date, null), averageWeight: orElse(number, null), bmi: orElse(number, null)},
  {impedance},
);

const weightHistoryEntry = record({id, weight: number, date});

/**
 * What the app reads of each operation's answer; every answer passes its shape before anybody sees it. An answer that
 * doesn't fit is a failed request, unless `orElse` says what it counts as. Of the operations not named here the app
 * reads only whether they succeeded.
 */
export const answers = {
  getV1Anthropometrics: record({}, {anthropometrics: list(anthropometricsItem)}),
  getV1CommandsFirmwareVersion: record({}, {firmwareVer: number, latestFirmwareVersion: number}),
  getV1CommandsKettleReadState: wifiKettleState,
  getV1CommandsOtaProgress: record({}, {percent: number}),
  getV1CommandsState: wifiMulticookerState,
  getV1Devices: record({devices: devicesOrNull}),
  getV1DevicesCategories: modelsToAdd,
  getV1DevicesConfiguration: deviceCatalogue,
  getV1DevicesHistory: pageOf('history', historyEntry),
  getV1DevicesShareLink: record({sharingLink: text}),
  getV1DevicesShareUsers: record({users: listOrNone(shareUser)}),
  getV1Notifications: pageOf('notifications', notificationRecord),
  getV1NotificationsCheck: record({isUnread: orElse(flag, false)}),
  getV1NotificationsFocus: notificationRecord,
  getV1NotificationsSettings: notificationSettings,
  getV1Products: pageOf('products', product),
  getV1ProductsMy: record({userProducts: listOrNone(userProduct)}),
  getV1Profile: profile,
  getV1RecipesGet: recipeDetails,
  getV1RecipesGetCategory: listOrNone(recipeCategory),
  getV1RecipesGetCookingTags: listOrNone(cookingTag),
  getV1Rooms: record({rooms: listOrNone(record({id, roomName: text}))}),
  getV1TuyaCredentials: orElse(record({}, {email: text, password: text}), {}),
  getV1UserProfileBiometrics: orElse(biometrics, {}),
  getV1WeightHistory: pageOf('history', weightHistoryEntry),
  postV1AccessRecovery: codeSent,
  postV1AccessRecoveryConfirmation: record({recoveryToken: text}),
  postV1DevicesShare: userDevice,
  postV1GatewaysRpc: orElse(
    record(
      {},
      {
        /** The appliance's answer as JSON in base64. */
        body: text,
      },
    ),
    {},
  ),
  postV1Login: tokens,
  postV1RecipesSearchRecipe: recipeSearchResult,
  postV1Refresh: tokens,
  postV1Registration: codeSent,
  postV1RegistrationCompletion: tokens,
  postV1RegistrationConfirmation: phoneConfirmed,
  postV1TuyaRegistration: record({login: text, password: text}),
  postV1TuyaVerifyEmail: record({attemptToken: text}),
  postV1TuyaVerifyEmailConfirm: record({password: text}),
};

export type Answers = {[Name in keyof typeof answers]: Shaped<(typeof answers)[Name]>};

export type AnthropometricsItem = Shaped<typeof anthropometricsItem>;
export type CreateAuthCredentialsResponse = Shaped<typeof tokens>;
export type CreateRegistrationConfirmationResponse = Shaped<typeof phoneConfirmed>;
export type CreateRegistrationResponse = Shaped<typeof codeSent>;
export type DeviceHistoryEntry = Shaped<typeof historyEntry>;
export type Impedance = Shaped<typeof impedance>;
export type NotificationRecord = Shaped<typeof notificationRecord>;
export type NotificationSettings = Required<Shaped<typeof notificationSettings>>;
export type Product = Shaped<typeof product>;
export type ReadProfileBiometricsResponse = Shaped<typeof biometrics>;
export type ReadProfileResponse = Shaped<typeof profile>;
export type ShareUser = Shaped<typeof shareUser>;
export type UserDevice = Shaped<typeof userDevice>;
export type UserProduct = Shaped<typeof userProduct>;
export type WeightHistoryEntry = Shaped<typeof weightHistoryEntry>;
export type WiFiKettleState = Shaped<typeof wifiKettleState>;
export type WiFiMultiCookerState = Shaped<typeof wifiMulticookerState>;
