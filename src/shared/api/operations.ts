/**
 * Every operation of the cloud, one row each; the rest of this folder makes the requests, the classes and their types
 * out of it. A row reads like the request:
 *
 *     METHOD /path/{id}?query&optional? body HEADER
 *
 * The caller names each parameter by its wire name in lower camel case (`info_id` is `infoId`, `X-Captcha-Token` is
 * `xCaptchaToken`); what the values are stands in `bodies.ts`, what comes back in `answers.ts`.
 *
 * `form:` lists the fields of a multipart body. `bare` takes none of the headers that every other operation accepts,
 * `basic` neither, and signs in with a name and a password.
 */
export const operations = {
  AuthorizationApi: {
    postV1AccessRecovery: 'POST /v1/access-recovery createRegistrationRequest X-Captcha-Token',
    postV1AccessRecoveryCompletion: 'POST /v1/access-recovery/completion createCompletionRequest',
    postV1AccessRecoveryConfirmation: 'POST /v1/access-recovery/confirmation createConfirmationModelRequest',
    postV1GatewaysLogin: 'POST /v1/gateways-login createLoginHashPasswordRequest X-Captcha-Token',
    postV1GatewaysRefresh: 'POST /v1/gateways-refresh createRefreshModelRequest',
    postV1GatewaysRegister: 'POST /v1/gateways/register registerGatewayRequest',
    postV1Login: 'POST /v1/login createLoginHashPasswordRequest X-Captcha-Token',
    postV1Logout: 'POST /v1/logout createLogoutRequest',
    postV1Refresh: 'POST /v1/refresh createRefreshModelRequest',
    postV1Registration: 'POST /v1/registration createRegistrationRequest X-Captcha-Token',
    postV1RegistrationCompletion: 'POST /v1/registration/completion createRegistrationInfoRequest',
    postV1RegistrationConfirmation: 'POST /v1/registration/confirmation createConfirmationModelRequest',
  },
  CMSApi: {
    deleteCmsProductsShared: 'DELETE /cms/deleteProduct/{cmsId} bare',
    getCmsV1Products: 'GET /cms/products bare',
    getV1DevicesConfigurationFromCms: 'GET /cms/GetCatsFromDB bare',
    postCmsV1ProductSharedValidate: 'POST /cms/validateProducts createSharedProductRequest bare',
  },
  CommandsApi: {
    getV1CommandsFirmwareVersion: 'GET /v1/commands/firmwareVersion?userDeviceId',
    getV1CommandsKettleFirmwareVersion: 'GET /v1/commands/kettle/firmwareVersion?userDeviceId',
    getV1CommandsKettleReadState: 'GET /v1/commands/kettle/readState?userDeviceId',
    getV1CommandsOtaProgress: 'GET /v1/commands/ota/progress?userDeviceId',
    getV1CommandsState: 'GET /v1/commands/state?userDeviceId',
    postV1CommandsCookParameters:
      'POST /v1/commands/cook/parameters commandsMulticookerSetCookParametersRequest',
    postV1CommandsKettleBuzzer: 'POST /v1/commands/kettle/buzzer commandsKettleBuzzerRequest',
    postV1CommandsKettleSetWarmTemperature:
      'POST /v1/commands/kettle/setWarmTemperature commandsKettleSetWarmTemperatureRequest',
    postV1CommandsKettleStartBoil: 'POST /v1/commands/kettle/startBoil commandsKettleStartBoilRequest',
    postV1CommandsKettleStop: 'POST /v1/commands/kettle/stop commandsKettleStopRequest',
    postV1CommandsOtaApply: 'POST /v1/commands/ota/apply?userDeviceId',
    postV1CommandsOtaDownload: 'POST /v1/commands/ota/download?userDeviceId',
    postV1CommandsOtherParameters:
      'POST /v1/commands/other/parameters commandsMulticookerSetOtherParametersRequest',
    postV1CommandsStartCook: 'POST /v1/commands/cook/start commandsMulticookerStartCookRequest',
    postV1CommandsStopCook: 'POST /v1/commands/cook/stop commandsMulticookerStopCookRequest',
    postV1GatewaysRpc: 'POST /v1/gateways/rpc gatewaysRPCRequest',
  },
  ConnectingDevicesApi: {
    getV1Rooms: 'GET /v1/rooms',
    postV1Rooms: 'POST /v1/rooms createUserRoomRequest',
  },
  DebugApi: {
    v1EmptyGet: 'GET /v1/empty bare',
  },
  DevicesApi: {
    deleteV1Devices: 'DELETE /v1/devices?id',
    deleteV1DevicesHistory: 'DELETE /v1/devices/history?info_id',
    deleteV1DevicesShareUsers: 'DELETE /v1/devices/share/users?user_id&device_id',
    getV1DeviceMqttStatus: 'GET /v1/devices/mqtt/status',
    getV1Devices: 'GET /v1/devices',
    getV1DevicesCategories: 'GET /v1/devices/categories',
    getV1DevicesConfiguration: 'GET /v1/devices/configuration?modelIds',
    getV1DevicesGetCmsDeviceTypes: 'GET /v1/cmsDevices/types?LanguageID&ShowActive',
    getV1DevicesGetCmsDevices: 'GET /v1/cmsDevices?LanguageID&ShowActive&DeviceTypeID',
    getV1DevicesHistory: 'GET /v1/devices/history?offset&limit&deviceId',
    getV1DevicesInstruction: 'GET /v1/devices/instruction/{modelId}',
    getV1DevicesShareLink: 'GET /v1/devices/share/link?device_id',
    getV1DevicesShareUsers: 'GET /v1/devices/share/users?device_id',
    getV1Models: 'GET /v1/models',
    postV1DevicesConnections: 'POST /v1/devices/connections createDevicesRequest',
    postV1DevicesProgramsFinish: 'POST /v1/devices/programs/finish createEndProgramRequest',
    postV1DevicesShare: 'POST /v1/devices/share gettingGuestAccess',
    postV2DevicesProgramsFinish: 'POST /v2/devices/programs/finish createEndProgramRequestV2',
    putV1DevicesConnections: 'PUT /v1/devices/connections updateDeviceConnectionInfoRequest',
    putV1DevicesManagedByGateway: 'PUT /v1/devices/managedByGateway updateDeviceManagedByGatewayRequest',
    putV1DevicesSettingsNameTypeId: 'PUT /v1/devices/settings/name/{typeId} updateSettingsNameRequest',
    putV1DevicesSettingsRoomTypeId: 'PUT /v1/devices/settings/room/{typeId} updateSettingsRoomRequest',
  },
  KettleApi: {
    getV1DevicesKettlePrograms: 'GET /v1/devices/kettle/programs',
  },
  MarketingApi: {
    getV1MarketingBanners: 'GET /v1/marketing/banners X-App-Name',
  },
  NotificationsApi: {
    deleteV1Notifications: 'DELETE /v1/notifications?notificationId?',
    getV1Notifications: 'GET /v1/notifications?limit&offset X-App-Name',
    getV1NotificationsCheck: 'GET /v1/notifications/check X-App-Name',
    getV1NotificationsFocus: 'GET /v1/notifications/focus X-App-Name',
    getV1NotificationsSettings: 'GET /v1/notifications/settings X-App-Name',
    postV1AdminNotificationsSend: 'POST /v1/admin/notifications/send externalNotificationsModel basic',
    postV1NotificationsToken: 'POST /v1/notifications/token?pushToken X-App-Name',
    putV1Notifications: 'PUT /v1/notifications?notificationId?&broadcastId?',
    putV1NotificationsSettings: 'PUT /v1/notifications/settings notificationSettingsOptional X-App-Name',
  },
  ProductsApi: {
    deleteV1ProductsMy: 'DELETE /v1/products/my/{internalProductId}',
    getV1Products: 'GET /v1/products?offset&limit&search?',
    getV1ProductsMy: 'GET /v1/products/my',
    postV1ProductsMy: 'POST /v1/products/my createUserProductRequest',
    putV1ProductsMy: 'PUT /v1/products/my/{internalProductId} createUserProductRequest',
  },
  ProfileApi: {
    deleteV1Profile: 'DELETE /v1/profile',
    getV1Profile: 'GET /v1/profile',
    getV1UserProfileBiometrics: 'GET /v1/profile/biometrics',
    putV1Profile: 'PUT /v1/profile updateProfileRequest',
    putV1UserProfileBiometrics: 'PUT /v1/profile/biometrics readProfileBiometricsResponse',
  },
  RecipesApi: {
    deleteV1RecipesFavorite: 'DELETE /v1/recipes/deleteFavorite?RecipeId',
    getV1RecipesGet: 'GET /v1/recipes?RecipeTranslateId',
    getV1RecipesGetCategory: 'GET /v1/recipes/category?LanguageID&ShowActive&Device?',
    getV1RecipesGetCookingTags: 'GET /v1/recipes/cookingTags?LanguageID&ShowActive&Device?',
    getV1RecipesGetFavorites: 'GET /v1/recipes/getFavorites',
    postV1RecipesSearchRecipe: 'POST /v1/recipes/searchRecipe recipeSearchRequest',
    postV1RecipesSetFavorite: 'POST /v1/recipes/setFavorite?RecipeId',
    postV1RecipesSetRating: 'POST /v1/recipes/setRating?RecipeId&UserRating',
  },
  RoomApi: {
    deleteV1RoomsRoomId: 'DELETE /v1/rooms/{roomId}',
    putV1RoomsRoomId: 'PUT /v1/rooms/{roomId} updateRoomRequest',
  },
  ScalesApi: {
    deleteV1AnthropometricsHistory: 'DELETE /v1/anthropometrics/history?info_id',
    getV1Anthropometrics: 'GET /v1/anthropometrics?startDate&endDate&period',
    getV1WeightHistory: 'GET /v1/anthropometrics/history?offset&limit',
    postV1Anthropometrics: 'POST /v1/anthropometrics createAnthropometricsRequest',
    postV1WeightHistory: 'POST /v1/anthropometrics/history createHistoryWeightRequest',
    putV1AnthropometricsHistory:
      'PUT /v1/anthropometrics/history?info_id updateAnthropometricsHistoryRequest',
  },
  SupportApi: {
    postV1Feedback: 'POST /v1/feedback form:email&text&attachments',
  },
  TuyaApi: {
    getV1TuyaCredentials: 'GET /v1/tuya/credentials',
    postV1TuyaRegistration: 'POST /v1/tuya/registration',
    postV1TuyaVerifyEmail: 'POST /v1/tuya/verify-email tuyaVerifyEmailRequest X-Captcha-Token',
    postV1TuyaVerifyEmailConfirm: 'POST /v1/tuya/verify-email/confirm tuyaVerifyEmailConfirmRequest',
  },
} as const;
