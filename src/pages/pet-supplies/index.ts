export {PetSupplies} from './ui/pet-supplies';
