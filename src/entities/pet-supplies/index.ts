export {readFeedingLog, schemDpReport} from './feeding-log';
export {manualPortions} from './manual-portions';
export {usePetFeeder} from './pet-feeder';
export {fountainFaults, statusFaultMap, statusHeaderTextMap} from './texts';
export {useWaterPetFeeder, type WaterMode} from './water-pet-feeder';
