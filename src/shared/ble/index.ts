export {getDeviceMacAddressAndVersion} from './advertisement';
export {base64ToBytes, bytesToBase64} from './base64';
export {parseScaled, parseWeightUnit, readUBit} from './numbers';
export * from './packets';
export {makeRandomUUID} from './time-id';
