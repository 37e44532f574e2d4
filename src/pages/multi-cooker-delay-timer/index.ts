export {MultiCookerDelayTimer} from './ui/multi-cooker-delay-timer';
