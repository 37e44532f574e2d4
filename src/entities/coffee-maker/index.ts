export {createSetCurrentTimePayload} from './clock';
export {canSetClock, newCoffeeMaker} from './coffee-maker';
export {delayedStartSteps} from './delayed-start';
export {useCoffeeMakerFunctions} from './functions';
export {reduceCoffeeMaker} from './reduce';
export {type CoffeeMakerStatus, statusHeaderMap} from './states';
export {useCoffeeMakerTraits} from './use-coffee-maker-traits';
