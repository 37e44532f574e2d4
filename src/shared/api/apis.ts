/*
 * Turns each group of operation rows into four exports: a class, a maker of prepared requests, a
 * maker of sending functions and a factory. createApi returns them as a tuple in that order, so
 * the names are bound by position alone, and a swapped pair would export one layer under another's
 * name. An instance made without settings sends through the shared HTTP client to the base path.
 */
import {createApi} from './create-api';
import {operations} from './operations';

/**
 * Methods of the class take their values as one object and then the options; where a row has no
 * parameters, the options come first. The other three take the parameters one by one in the row's
 * order, with the options after the last.
 */
export const [AuthorizationApi, AuthorizationApiParamCreator, AuthorizationApiFp, AuthorizationApiFactory] =
  createApi(operations.AuthorizationApi);
export const [CMSApi, CMSApiParamCreator, CMSApiFp, CMSApiFactory] = createApi(operations.CMSApi);
export const [CommandsApi, CommandsApiParamCreator, CommandsApiFp, CommandsApiFactory] = createApi(
  operations.CommandsApi,
);
export const [
  ConnectingDevicesApi,
  ConnectingDevicesApiParamCreator,
  ConnectingDevicesApiFp,
  ConnectingDevicesApiFactory,
] = createApi(operations.ConnectingDevicesApi);
export const [DebugApi, DebugApiParamCreator, DebugApiFp, DebugApiFactory] = createApi(operations.DebugApi);
export const [DevicesApi, DevicesApiParamCreator, DevicesApiFp, DevicesApiFactory] = createApi(
  operations.DevicesApi,
);
export const [KettleApi, KettleApiParamCreator, KettleApiFp, KettleApiFactory] = createApi(
  operations.KettleApi,
);
export const [MarketingApi, MarketingApiParamCreator, MarketingApiFp, MarketingApiFactory] = createApi(
  operations.MarketingApi,
);
export const [NotificationsApi, NotificationsApiParamCreator, NotificationsApiFp, NotificationsApiFactory] =
  createApi(operations.NotificationsApi);
export const [ProductsApi, ProductsApiParamCreator, ProductsApiFp, ProductsApiFactory] = createApi(
  operations.ProductsApi,
);
export const [ProfileApi, ProfileApiParamCreator, ProfileApiFp, ProfileApiFactory] = createApi(
  operations.ProfileApi,
);
export const [RecipesApi, RecipesApiParamCreator, RecipesApiFp, RecipesApiFactory] = createApi(
  operations.RecipesApi,
);
export const [RoomApi, RoomApiParamCreator, RoomApiFp, RoomApiFactory] = createApi(operations.RoomApi);
export const [ScalesApi, ScalesApiParamCreator, ScalesApiFp, ScalesApiFactory] = createApi(
  operations.ScalesApi,
);
export const [SupportApi, SupportApiParamCreator, SupportApiFp, SupportApiFactory] = createApi(
  operations.SupportApi,
);
export const [TuyaApi, TuyaApiParamCreator, TuyaApiFp, TuyaApiFactory] = createApi(operations.TuyaApi);
