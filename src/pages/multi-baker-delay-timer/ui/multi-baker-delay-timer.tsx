/*
 * Puts the delay form on its page; submitTitle and canReset follow the spread, so callers can't
 * override them.
 */
import {DelayListForm, type DelayListFormProps, DelayTimerPage} from '@/widgets/delay-timer-form';

export const MultiBakerDelayTimer = (props: DelayListFormProps) => (
  <DelayTimerPage>
    <DelayListForm {...props} submitTitle="Установить" canReset />
  </DelayTimerPage>
);
