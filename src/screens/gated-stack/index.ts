export {DeviceStack} from './device-stack';
export {GatedStack} from './gated-stack';
