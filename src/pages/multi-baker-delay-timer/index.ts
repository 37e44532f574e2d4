export {MultiBakerDelayTimer} from './ui/multi-baker-delay-timer';
export {defaultTimerTime, timerTimeList} from './ui/timer-times';
