export {createSetCurrentTimePayload} from './clock';
export {newCoffeeMaker} from './coffee-maker';
export {CoffeeMakerSeriesEnum, getCoffeeMakerSeries, useCoffeeMakerFunctions} from './functions';
export {reduceCoffeeMaker} from './reduce';
export {useSetDelayedStart} from './set-delayed-start';
export {type CoffeeMakerStatus, statusHeaderMap, useCoffeeMakerParameters} from './states';
export {useCoffeeMakerModel} from './use-coffee-maker-model';
