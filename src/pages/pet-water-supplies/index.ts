export {PetWaterSupplies, type PetWaterSuppliesProps} from './ui/pet-water-supplies';
