export {PetWaterSupplies} from './ui/pet-water-supplies';
