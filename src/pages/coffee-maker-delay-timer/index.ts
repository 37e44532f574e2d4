export {CoffeeMakerDelayTimer} from './ui/coffee-maker-delay-timer';
