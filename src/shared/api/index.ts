/**
 * The client of the cloud. An operation is a row of `operations.ts`; what it sends is typed in `bodies.ts`. What the app
 * reads of its answer is a shape in `answers.ts`, from which the type comes too:
 *
 *     getV1Rooms: record({rooms: list(record({id, roomName: text}))}),
 *
 * Every answer passes its shape before anybody sees it, so that no caller checks again.
 */
export type * from './answers';
export {notificationRecord, product} from './answers';
export type * from './bodies';
export type * from './catalogue';
export {deviceCatalogue} from './catalogue';
export {getCommonHeaders} from './common-headers';
export {apiConfig, BASE_PATH, type Configuration} from './configuration';
export {BaseAPI} from './create-api';
export * from './enumerations';
export {
  apiErrorGuard,
  type ErrorHandlers,
  type ErrorModel,
  hasStatus,
  initDefaultErrorHandlers,
  isHttpClientErrorGuard,
  isTemporary,
  reportUntaken,
} from './error-guard';
// Each by its name: of a star the bundler runs the module at once, and the app starts with this one.
export {
  authApi,
  biometricProfileApi,
  commandsApi,
  connectingDevicesApi,
  deviceApi,
  devicesApi,
  notificationsApi,
  productsApi,
  profileApi,
  recipesApi,
  roomApi,
  scalesApi,
  supportApi,
  tuyaApi,
} from './instances';
export {keepOnce} from './keep-once';
export type {RequestOptions} from './operation-types';
export {environmentInterceptor, headersInterceptor, sessionEnded} from './pipeline';
export type * from './recipes';
export {redeem} from './redeem';
export {RequiredError} from './required-error';
export {tokenInterceptor} from './token-interceptor';
export {validateResponse} from './validate-response';
