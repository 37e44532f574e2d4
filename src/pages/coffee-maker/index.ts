export {CoffeeMaker} from './ui/coffee-maker-page/coffee-maker';
