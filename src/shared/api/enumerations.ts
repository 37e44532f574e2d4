/** The texts that the cloud knows. It may send others, and those reach the caller as they are. */
type Value<Texts> = Texts[keyof Texts];

/**
 * The biometrics shape builds its check from Object.values of this, so a member added here also
 * widens what that answer accepts.
 */
export const BodyType = {
  Normal: 'NORMAL',
  Athletic: 'ATHLETIC',
} as const;
/**
 * The type shares the constant's name, so one plain import serves both as value and as type; with
 * "import type" only the type side can be used. Here it comes to 'NORMAL' | 'ATHLETIC', which
 * works because "as const" keeps the literals; without it the type would be just string.
 */
export type BodyType = Value<typeof BodyType>;

/**
 * Answers read a category as open text, and a user's device without one gets an empty string cast
 * to this type. Code that picks by category therefore needs a branch for values outside this list,
 * though the compiler won't ask for it.
 */
export const DeviceCategoryEnum = {
  Kettle: 'KETTLE',
  Scales: 'SCALES',
  Multicooker: 'MULTICOOKER',
  Multikitchen: 'MULTIKITCHEN',
  VacuumCleaner: 'VACUUM_CLEANER',
  Iron: 'IRON',
  Coffee: 'COFFEE',
  KitchenScales: 'KITCHEN_SCALES',
  Oven: 'OVEN',
  RobotWiper: 'ROBOT_WIPER',
  Humidifier: 'HUMIDIFIER',
  AirPurifier: 'AIR_PURIFIER',
  Multibaker: 'MULTIBAKER',
  PetSupplies: 'PET_SUPPLIES',
} as const;
export type DeviceCategoryEnum = Value<typeof DeviceCategoryEnum>;

/**
 * Every model in the catalogue has to state its protocol, while on a user's device it may be
 * absent.
 */
export const DeviceProtocolEnum = {
  Ble: 'BLE',
  Wifi: 'WIFI',
  Tuya: 'TUYA',
} as const;
export type DeviceProtocolEnum = Value<typeof DeviceProtocolEnum>;

export const ExternalNotificationsModelNotificationTypeEnum = {
  Technical: 'TECHNICAL',
  Marketing: 'MARKETING',
} as const;
export type ExternalNotificationsModelNotificationTypeEnum = Value<
  typeof ExternalNotificationsModelNotificationTypeEnum
>;

/**
 * The catalogue doesn't check a field's type against these: it takes any text, and gives an empty
 * one to a group that has only parts.
 */
export const FieldsModelTypeEnum = {
  Boolean: 'BOOLEAN',
  String: 'STRING',
  Integer: 'INTEGER',
  Bit: 'BIT',
  Float: 'FLOAT',
} as const;
export type FieldsModelTypeEnum = Value<typeof FieldsModelTypeEnum>;

/**
 * A model's configuration may leave out its list of functions altogether, so test for the list
 * before looking for a member in it.
 */
export const FunctionEnum = {
  Sound: 'SOUND',
  Block: 'BLOCK',
  Aroma: 'AROMA',
  Convection: 'CONVECTION',
  CurrentTime: 'CURRENT_TIME',
  BoilingTime: 'BOILING_TIME',
  Light: 'LIGHT',
  OvenLight: 'OVEN_LIGHT',
  Autolight: 'AUTOLIGHT',
  Radio: 'RADIO',
  DelayedStart: 'DELAYED_START',
  Ingredients: 'INGREDIENTS',
} as const;
export type FunctionEnum = Value<typeof FunctionEnum>;

export const IngredientModelNameEnum = {
  Meat: 'MEAT',
  Fish: 'FISH',
  Chicken: 'CHICKEN',
  Vegetables: 'VEGETABLES',
} as const;
export type IngredientModelNameEnum = Value<typeof IngredientModelNameEnum>;

export const MQTTDeviceConnectionStatus = {
  Connected: 'CONNECTED',
  Disconnected: 'DISCONNECTED',
} as const;
export type MQTTDeviceConnectionStatus = Value<typeof MQTTDeviceConnectionStatus>;

/**
 * The values are exact, hyphens and case included, while the keys are bent to fit identifiers:
 * 'LZP-C710V' becomes LzpC710V, and '07750Z' gets an underscore because an identifier can't begin
 * with a digit. A user's device carries its model as plain text, possibly empty, so it may match
 * none of these.
 */
export const ModelIdEnum = {
  _07750Z: '07750Z',
  _8860Z: '8860Z',
  LzpC710V: 'LZP-C710V',
  LzpC720V: 'LZP-C720V',
  QaxTwe415: 'QAX-TWE415',
  QaxTwe416: 'QAX-TWE416',
  QaxTwe417: 'QAX-TWE417',
  QaxPbn531: 'QAX-PBN531',
  QaxPbn532: 'QAX-PBN532',
  QaxPbn533: 'QAX-PBN533',
  QaxPbn534: 'QAX-PBN534',
  QaxPbn535: 'QAX-PBN535',
  QaxHtp641: 'QAX-HTP641',
  QaxGlu861: 'QAX-GLU861',
  QdW910V: 'QD-W910V',
  QdW930V: 'QD-W930V',
  HvnP510V: 'HVN-P510V',
  HvnP530V: 'HVN-P530V',
  HvnP590V: 'HVN-P590V',
  HvnP520V: 'HVN-P520V',
  HvjU610V: 'HVJ-U610V',
  VtA310V: 'VT-A310V',
  VtA320V: 'VT-A320V',
  VtA330V: 'VT-A330V',
  VtA340V: 'VT-A340V',
  VtE410V: 'VT-E410V',
  VtE420V: 'VT-E420V',
  VtE430V: 'VT-E430V',
  VtE440V: 'VT-E440V',
  VtE450V: 'VT-E450V',
  Jp605V: 'JP605V',
  QdW920V: 'QD-W920V',
  QdW940V: 'QD-W940V',
  NbN115V: 'NB-N115V',
  NbN125V: 'NB-N125V',
  NbN135V: 'NB-N135V',
  VtA370V: 'VT-A370V',
  Wexalon: 'Wexalon',
} as const;
export type ModelIdEnum = Value<typeof ModelIdEnum>;

/**
 * A state that names no mode is read as IDLE: an answer with only remainTime 5 gives workMode
 * 'IDLE' and keeps the 5.
 */
export const MulticookerWorkMode = {
  Idle: 'IDLE',
  Selecting: 'SELECTING',
  Delayed: 'DELAYED',
  Cooking: 'COOKING',
  Warming: 'WARMING',
} as const;
export type MulticookerWorkMode = Value<typeof MulticookerWorkMode>;

/**
 * The values carry a prefix that the keys leave out, so compare with the members and not with the
 * key names. In the catalogue each mode may come with a priority.
 */
export const PairingModeModelNameEnum = {
  Ez: 'TY_EZ',
  Ap: 'TY_AP',
  Bl: 'TY_BL',
} as const;
export type PairingModeModelNameEnum = Value<typeof PairingModeModelNameEnum>;

/**
 * Travels to the cloud as the period parameter of a request, so the texts must stay as the cloud
 * expects them.
 */
export const PeriodType = {
  Week: 'WEEK',
  Month: 'MONTH',
  Year: 'YEAR',
} as const;
export type PeriodType = Value<typeof PeriodType>;

/**
 * The common headers write these same two texts by hand for X-Platform, so a change here doesn't
 * reach them.
 */
export const PlatformEnum = {
  Ios: 'IOS',
  Android: 'ANDROID',
} as const;
export type PlatformEnum = Value<typeof PlatformEnum>;

/**
 * Belongs to a single preset, whereas FunctionEnum describes the whole model; a preset may come
 * without any options list.
 */
export const PresetOptionsEnum = {
  Delay: 'DELAY',
  Autoheating: 'AUTOHEATING',
  DefaultConvection: 'DEFAULT_CONVECTION',
  DefaultGrill: 'DEFAULT_GRILL',
  ProgramSetting: 'PROGRAM_SETTING',
  TemperatureSetting: 'TEMPERATURE_SETTING',
  GrillSetting: 'GRILL_SETTING',
  HeattypeSetting: 'HEATTYPE_SETTING',
  TimeSetting: 'TIME_SETTING',
  Hidden: 'HIDDEN',
  PreHeat: 'PRE_HEAT',
} as const;
export type PresetOptionsEnum = Value<typeof PresetOptionsEnum>;

export const ProductsSourcesEnum = {
  Corvane: 'CORVANE',
  Shared: 'SHARED',
  My: 'MY',
} as const;
export type ProductsSourcesEnum = Value<typeof ProductsSourcesEnum>;

/**
 * Not interchangeable with DeviceCategoryEnum: the vacuum cleaner is 'VACUUMCLEANER' here and
 * 'VACUUM_CLEANER' there, though the other four texts agree.
 */
export const ReadModelsRequestTypeIdEnum = {
  Kettle: 'KETTLE',
  Multicooker: 'MULTICOOKER',
  Scales: 'SCALES',
  Vacuumcleaner: 'VACUUMCLEANER',
  Iron: 'IRON',
} as const;
export type ReadModelsRequestTypeIdEnum = Value<typeof ReadModelsRequestTypeIdEnum>;

/**
 * Keys and values are spelled alike and in mixed case, unlike the upper-case texts of most lists
 * above, so a comparison must keep the case.
 */
export const ResponseCodeModel = {
  ValidationError: 'ValidationError',
  InternalServerError: 'InternalServerError',
  UnknownError: 'UnknownError',
  LoginOrPasswordIncorrect: 'LoginOrPasswordIncorrect',
  RegistrationTokenNotFound: 'RegistrationTokenNotFound',
  RegistrationTokenInvalid: 'RegistrationTokenInvalid',
  PersonalDataConsentError: 'PersonalDataConsentError',
  RefreshTokenInvalid: 'RefreshTokenInvalid',
  OtpMismatchError: 'OtpMismatchError',
  OtpAttemptsLimitError: 'OtpAttemptsLimitError',
  UserAlreadyRegistered: 'UserAlreadyRegistered',
  CaptchaTokenInvalid: 'CaptchaTokenInvalid',
  CaptchaChallengeRequired: 'CaptchaChallengeRequired',
  LanguageNotFound: 'LanguageNotFound',
  UserNotFound: 'UserNotFound',
  AttemptTokenNotFound: 'AttemptTokenNotFound',
  ResendOtpTimeoutError: 'ResendOtpTimeoutError',
  ShareLimitExceeded: 'ShareLimitExceeded',
} as const;
export type ResponseCodeModel = Value<typeof ResponseCodeModel>;

/**
 * Like BodyType, a closed list for the biometrics shape, which takes its permitted values from
 * here.
 */
export const Sex = {
  Male: 'MALE',
  Female: 'FEMALE',
} as const;
export type Sex = Value<typeof Sex>;

/**
 * The texts, not the keys, are the names that values go by, and several match fields of the Wi-Fi
 * kettle's state, such as boilingDuration and isBlocked. Case counts: PaletteId stands for
 * 'paletteID'. IsPreHeat and PreHeat are two separate names, as are TimeHours, DelayedHours and
 * RemainingTimeHours.
 */
export const ValueNameEnum = {
  Success: 'success',
  Error: 'error',
  State: 'state',
  Program: 'program',
  Ingredient: 'ingredient',
  Position: 'position',
  Temperature: 'temperature',
  CurrentTemperature: 'currentTemperature',
  HeaterPosition: 'heaterPosition',
  CurrentTimeYear: 'currentTimeYear',
  CurrentTimeMonth: 'currentTimeMonth',
  CurrentTimeDay: 'currentTimeDay',
  CurrentTimeHours: 'currentTimeHours',
  CurrentTimeMinutes: 'currentTimeMinutes',
  CurrentTimeSeconds: 'currentTimeSeconds',
  TimeHours: 'timeHours',
  TimeMinutes: 'timeMinutes',
  TimeSeconds: 'timeSeconds',
  DelayedHours: 'delayedHours',
  DelayedMinutes: 'delayedMinutes',
  RemainingTimeHours: 'remainingTimeHours',
  RemainingTimeMinutes: 'remainingTimeMinutes',
  RemainingTimeSeconds: 'remainingTimeSeconds',
  BoilingDuration: 'boilingDuration',
  TimeSet: 'timeSet',
  IsBlocked: 'isBlocked',
  IsSound: 'isSound',
  IsSafeMode: 'isSafeMode',
  IsHeating: 'isHeating',
  IsDelayedStart: 'isDelayedStart',
  IsAroma: 'isAroma',
  IsConvection: 'isConvection',
  IsGrill: 'isGrill',
  IsLight: 'isLight',
  IsAutoLight: 'isAutoLight',
  IsPreHeat: 'isPreHeat',
  PreHeat: 'preHeat',
  IsAutoHeating: 'isAutoHeating',
  PaletteId: 'paletteID',
  Brightness: 'brightness',
  StartPercent: 'startPercent',
  MiddlePercent: 'middlePercent',
  EndPercent: 'endPercent',
  StartColor: 'startColor',
  MiddleColor: 'middleColor',
  EndColor: 'endColor',
  ColorRed: 'colorRed',
  ColorGreen: 'colorGreen',
  ColorBlue: 'colorBlue',
  RadioState: 'radioState',
  RadioStation: 'radioStation',
  RadioFrequencyInteger: 'radioFrequencyInteger',
  RadioFrequencyDecimal: 'radioFrequencyDecimal',
  RadioVolume: 'radioVolume',
  ColorChangePeriod: 'colorChangePeriod',
} as const;
/**
 * A union of the literal names, so a misspelt one fails to compile wherever this type is asked
 * for.
 */
export type ValueNameEnum = Value<typeof ValueNameEnum>;
