export {CoffeeMakerSeriesEnum, getCoffeeMakerSeries, useCoffeeMakerFunctions} from './functions';
export {
  COFFEEMAKER_STATE_DEFAULT,
  type CoffeeMakerState,
  type CoffeeMakerStatus,
  getPageStatusByCoffeeMakerState,
  statusHeaderMap,
  useCoffeeMakerParameters,
} from './states';
