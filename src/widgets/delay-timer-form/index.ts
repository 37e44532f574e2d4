export {type DelayTimerFormValues, getDelayTime, validateFinishTime} from './delay-time';
export {DelayTimerForm, type DelayTimerFormProps} from './ui/delay-timer-form';
