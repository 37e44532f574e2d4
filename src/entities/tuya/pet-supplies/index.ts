export {usePetFeeder} from './pet-feeder';
export type {PetSuppliesStatus} from './power-source';
export {useWaterPetFeeder, type WaterMode} from './water-pet-feeder';
