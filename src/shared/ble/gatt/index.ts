export type {ScalesMeasurement} from './body-scales';
export {type KitchenScalesReading, useGattKitchenScales} from './kitchen-scales';
export {type ScalesStatus, useGattScales, useGattScalesMeasure} from './use-body-scales';
export {useWss} from './weight-scale';
export {useGattWiper, type WiperProgram, type WiperStatus} from './wiper';
