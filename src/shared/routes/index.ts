export type {DeviceConnectionRoutes} from './device-connection-routes';
export {privacyPolicy} from './privacy-policy';
export type {
  DeviceRoute,
  DeviceRouteParams,
  Routes,
  SignedInRoutes,
  WebViewRouteParams,
  WebViewRoutes,
} from './routes';
export type {SettingsRoutes} from './settings-routes';
export type {Inside, ScreenProps, StackRoutes} from './stack-routes';
export {type Move, useMove} from './use-move';
