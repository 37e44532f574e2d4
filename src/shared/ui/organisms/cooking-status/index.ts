export {CookingStatus, type CookingStatusProps} from './cooking-status';
export {Heater} from './heater';
