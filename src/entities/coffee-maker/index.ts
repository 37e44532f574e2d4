export {createSetCurrentTimePayload} from './clock';
export {newCoffeeMaker} from './coffee-maker';
export {useCoffeeMakerFunctions} from './functions';
export {reduceCoffeeMaker} from './reduce';
export {useSetDelayedStart} from './set-delayed-start';
export {type CoffeeMakerStatus, statusHeaderMap} from './states';
export {useCoffeeMakerModel} from './use-coffee-maker-model';
