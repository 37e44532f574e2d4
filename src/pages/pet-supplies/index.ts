export {PetSupplies, type PetSuppliesProps} from './ui/pet-supplies';
