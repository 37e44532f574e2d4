export {PetSuppliesNavigatorConnector} from './pet-supplies-navigator';
