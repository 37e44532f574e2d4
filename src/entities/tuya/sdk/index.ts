export {getDPLog, TuyaSDK} from './tuya-sdk';
