/*
 * Puts the shared delay form on its page, with a submit title that props cannot override.
 */
import {DelayListForm, type DelayListFormProps, DelayTimerPage} from '@/widgets/delay-timer-form';

export const OvenDelayTimer = (props: DelayListFormProps) => (
  <DelayTimerPage>
    <DelayListForm {...props} submitTitle="Запустить" />
  </DelayTimerPage>
);
