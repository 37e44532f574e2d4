import type {Impedance, NotificationSettings, ReadProfileBiometricsResponse, UserProduct} from './answers';
import type {DeviceCategoryEnum, PeriodType} from './enumerations';

/** The values that travel in the path, the query or a form, by their names. Those not named here are text. */
export type ParameterValues = {
  attachments: readonly UploadFile[];
  device: number;
  deviceTypeID: number;
  infoId: number | string;
  internalProductId: number | string;
  languageID: number;
  limit: number;
  modelIds: readonly string[];
  offset: number;
  period: PeriodType;
  recipeId: number;
  recipeTranslateId: number;
  showActive: boolean;
  userRating: number;
};

/** The JSON bodies, by the names that `operations.ts` gives them. Those not named here are any object. */
export type Bodies = {
  commandsKettleBuzzerRequest: OfDevice & {isSound: boolean};
  commandsKettleSetWarmTemperatureRequest: OfDevice & {warmTemperature: number};
  commandsKettleStartBoilRequest: OfDevice & {warmTemperature: number; boilingDuration: number};
  commandsKettleStopRequest: OfDevice;
  commandsMulticookerSetCookParametersRequest: CookParameters;
  commandsMulticookerSetOtherParametersRequest: OfDevice & {lock?: boolean; mute?: boolean};
  commandsMulticookerStartCookRequest: OfDevice;
  commandsMulticookerStopCookRequest: OfDevice;
  createAnthropometricsRequest: CreateAnthropometricsRequest;
  createCompletionRequest: {password: string; recoveryToken: string};
  createConfirmationModelRequest: CreateConfirmationModelRequest;
  createDevicesRequest: CreateDevicesRequest;
  createEndProgramRequestV2: CreateEndProgramRequestV2;
  createLoginHashPasswordRequest: CreateLoginHashPasswordRequest;
  createLogoutRequest: {logoutToken: string};
  createRefreshModelRequest: {refreshToken: string};
  createRegistrationInfoRequest: CreateRegistrationInfoRequest;
  createRegistrationRequest: CreateRegistrationRequest;
  createUserProductRequest: CreateUserProductRequest;
  createUserRoomRequest: {roomName: string};
  gatewaysRPCRequest: GatewayRpcRequest;
  gettingGuestAccess: {token: string};
  notificationSettingsOptional: Partial<NotificationSettings>;
  readProfileBiometricsResponse: ReadProfileBiometricsResponse;
  recipeSearchRequest: RecipeSearchRequest;
  tuyaVerifyEmailConfirmRequest: {attemptToken: string; otp: string};
  tuyaVerifyEmailRequest: {email: string};
  updateAnthropometricsHistoryRequest: {weight: number};
  updateDeviceManagedByGatewayRequest: OfDevice & {managedByGateway: boolean};
  updateProfileRequest: UpdateProfileRequest;
  updateRoomRequest: {name: string};
  updateSettingsNameRequest: {name: string};
  updateSettingsRoomRequest: {roomId: string};
};

type OfDevice = {
  /** The `id` of the device's record. */
  userDeviceId: string;
};

/** A file on the phone, to be sent in a form. */
export type UploadFile = {uri: string; name: string; type: string};

export type CreateLoginHashPasswordRequest = CreateRegistrationRequest & {password: string};

export type CreateRegistrationRequest = {
  isPersonalDataConsentPermitted: boolean;
  /** Digits only, dial code first. */
  phoneNumber: string;
};

export type CreateConfirmationModelRequest = {otp: string; attemptToken: string};

export type CreateRegistrationInfoRequest = {
  registrationToken: string;
  password: string;
  profile: {lastName: string; firstName: string; middleName: string; email: string};
  isMarketingConsentPermitted: boolean;
};

export type UpdateProfileRequest = {
  name: string;
  surname: string;
  middleName: string;
  email?: string;
  isMarketingConsentPermitted: boolean;
};

export type CreateDevicesRequest = {
  /** The pairing token's eight bytes in base64. */
  connectionPin: string;
  DeviceType: DeviceCategoryEnum;
  hardwareId: string;
  hardwareVersion: string;
  macAddress: string;
  modelType: string;
  name: string;
  roomId: string;
  mqttParameters?: {mqttUserName: string; mqttPassword: string; productKey: string};
};

export type CreateEndProgramRequestV2 = {
  /** ISO 8601, in UTC. */
  completedAt: string;
  deviceId: string;
  programId: string;
};

export type CookParameters = OfDevice & {
  programId?: number | string;
  autoWarming?: boolean;
  cookTemperature?: number;
  /** Whole minutes, as is the delay. */
  cookTime?: number;
  delayTime?: number;
};

export type GatewayRpcRequest = OfDevice & {
  command: string;
  /** The command's values as JSON in base64; empty when it has none. */
  body: string;
};

export type RecipeSearchRequest = {
  Offset: number;
  Limit: number;
  LanguageId: number;
  DeviceList: number[];
  categoryId: number;
  CookingTagsList: number[];
  Name: string;
  RecipesID: number[];
};

export type CreateUserProductRequest = Omit<UserProduct, 'id'>;

export type CreateAnthropometricsRequest = {
  /** Grams. */
  weight: number;
  bmi: number;
  date: string;
  deviceId: string;
  impedance?: Impedance;
};
