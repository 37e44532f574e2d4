export {type CoffeeMakerStatus, statusHeaderMap} from './states';
