export {CoffeeMakerDelayTimer, type CoffeeMakerDelayTimerProps} from './ui/coffee-maker-delay-timer';
