export {createSetCurrentTimePayload} from './clock';
export {newCoffeeMaker} from './coffee-maker';
export {useCoffeeMakerFunctions} from './functions';
export {reduceCoffeeMaker} from './reduce';
export {type CoffeeMakerStatus, statusHeaderMap} from './states';
export {useCoffeeMakerModel} from './use-coffee-maker-model';
export {useSetDelayedStart} from './use-set-delayed-start';
