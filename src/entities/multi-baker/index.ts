export {useMultiBakerParameters} from './codes';
export {newMultiBaker} from './multi-baker';
export type {MultiBakerPreset} from './presets';
export {useMultiBaker} from './program';
export {reduceMultiBaker} from './reduce';
export {runOfMultiBaker} from './run';
export {mockMultiBakerPresets} from './sample-presets';
export {type MultiBakerStatus, statusHeaderMap} from './states';
