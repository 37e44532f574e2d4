export {OvenDelayTimer} from './ui/oven-delay-timer';
export {defaultTimerTime, timerTimeList} from './ui/timer-times';
