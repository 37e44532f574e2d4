export {type DelayTimerFormValues, getDelayTime, validateFinishTime} from './delay-time';
export {DelayListForm, type DelayListFormProps} from './ui/delay-list-form';
export {DelayTimerForm, type DelayTimerFormProps} from './ui/delay-timer-form';
export {DelayTimerPage} from './ui/delay-timer-page';
