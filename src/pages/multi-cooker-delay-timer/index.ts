export {MultiCookerDelayTimer, type MultiCookerDelayTimerProps} from './ui/multi-cooker-delay-timer';
