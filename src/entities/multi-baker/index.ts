export {newMultiBaker} from './multi-baker';
export type {MultiBakerPreset} from './presets';
export {reduceMultiBaker, runOfMultiBaker} from './reduce';
export {mockMultiBakerPresets} from './sample-presets';
export {type MultiBakerStatus, statusHeaderMap, useMultiBakerParameters} from './states';
export {useMultiBaker} from './use-multi-baker';
