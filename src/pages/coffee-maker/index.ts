export {CoffeeMaker, type CoffeeMakerProps} from './ui/coffee-maker-page/coffee-maker';
