export {privacyPolicy} from './privacy-policy';
export type {AccountFlowType, DeviceRouteParams, Routes} from './routes';
export {type Move, useMove} from './use-move';
