/*
 * Sends a delayed start to the coffee maker. The form's values become a start time, split into
 * hours and minutes, and useOrder carries it out over the device's link by delayedStartSteps,
 * which also learn the model and whether it has a clock.
 */
import {useOrder} from '@/entities/appliance';
import {delayedStartSteps, useCoffeeMakerFunctions} from '@/entities/coffee-maker';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {CoffeeMakerDelayTimer} from '@/pages/coffee-maker-delay-timer';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {splitTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {type DelayTimerFormValues, getDelayTime} from '@/widgets/delay-timer-form';

export const CoffeeMakerDelayTimerConnector = ({device}: {device: LocalDevice}) => {
  const {model} = device;
  const {isCoffeeMakerTimeSynchronizationAvailable: hasClock} = useCoffeeMakerFunctions(device);
  const {back} = useMove();
  const {order, isUnderWay} = useOrder({link: useLink(device), steps: delayedStartSteps});
  useTrackScreenView({screenClass: 'devices', screen: 'coffeemakerStartTimer'});

  const submit = (values: DelayTimerFormValues) => {
    // With programMinutes at 0 no brewing time enters the reckoning; a missing result counts as 0.
    const startAt = getDelayTime({...values, programMinutes: 0}) ?? 0;
    order({model, hasClock, ...splitTime(startAt)}, back);
  };
  return <CoffeeMakerDelayTimer isLoading={isUnderWay} onSubmit={submit} />;
};
