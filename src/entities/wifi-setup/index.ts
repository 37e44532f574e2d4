export type {SoftApDeviceInfo} from './provision';
export {useConnect} from './use-connect';
