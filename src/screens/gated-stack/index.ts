export {deviceStack} from './device-stack';
export {GatedStack} from './gated-stack';
