import {DelayTimerForm, type DelayTimerFormProps, DelayTimerPage} from '@/widgets/delay-timer-form';

export type CoffeeMakerDelayTimerProps = Pick<DelayTimerFormProps, 'isLoading' | 'onSubmit'>;

export const CoffeeMakerDelayTimer = (props: CoffeeMakerDelayTimerProps) => (
  <DelayTimerPage>
    <DelayTimerForm {...props} />
  </DelayTimerPage>
);
