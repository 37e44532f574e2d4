export {CoffeeMakerNavigatorConnector} from './coffee-maker-navigator';
