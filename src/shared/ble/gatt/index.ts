export type {ScalesMeasurement} from './body-composition-scale';
export {type KitchenScalesReading, useGattKitchenScales} from './kitchen-scales';
export {useWss} from './standard-scale';
export {type ScalesStatus, useGattScales, useGattScalesMeasure} from './use-body-composition-scale';
export {useGattWiper, type WiperProgram, type WiperStatus} from './wiper';
