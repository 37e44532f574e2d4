/*
 * Makes the ready objects through which the app calls the cloud, one or two for a class of
 * operations. All are built with the same `apiConfig` when this module first runs.
 */
import {
  AuthorizationApi,
  CommandsApi,
  ConnectingDevicesApi,
  DevicesApi,
  NotificationsApi,
  ProductsApi,
  ProfileApi,
  RecipesApi,
  RoomApi,
  ScalesApi,
  SupportApi,
  TuyaApi,
} from './apis';
import {apiConfig} from './configuration';

export const authApi = new AuthorizationApi(apiConfig);
/**
 * The biometric operations are rows of `ProfileApi` like the rest of the profile, so this and
 * `profileApi` are two objects with the same methods.
 */
export const biometricProfileApi = new ProfileApi(apiConfig);
export const profileApi = new ProfileApi(apiConfig);
export const commandsApi = new CommandsApi(apiConfig);
export const connectingDevicesApi = new ConnectingDevicesApi(apiConfig);
export const deviceApi = new DevicesApi(apiConfig);
/** The same by its other name, for whoever knows that one. The app itself says `deviceApi`. */
export const devicesApi = new DevicesApi(apiConfig);
export const notificationsApi = new NotificationsApi(apiConfig);
export const productsApi = new ProductsApi(apiConfig);
export const recipesApi = new RecipesApi(apiConfig);
export const roomApi = new RoomApi(apiConfig);
export const scalesApi = new ScalesApi(apiConfig);
export const supportApi = new SupportApi(apiConfig);
export const tuyaApi = new TuyaApi(apiConfig);
