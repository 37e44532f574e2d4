import {useSetDelayedStart} from '@/entities/coffee-maker';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {CoffeeMakerDelayTimer} from '@/pages/coffee-maker-delay-timer';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {tellToTryLater} from '@/shared/lib/snack';
import {splitTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {type DelayTimerFormValues, getDelayTime} from '@/widgets/delay-timer-form';

export const CoffeeMakerDelayTimerConnector = ({device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const {mutate: setDelayedStart} = useSetDelayedStart();
  const {back} = useMove();
  useTrackScreenView({screenClass: 'devices', screen: 'coffeemakerStartTimer'});

  const submit = (values: DelayTimerFormValues) => {
    const startAt = splitTime(getDelayTime({...values, programMinutes: 0}) ?? 0);
    // Whatever comes of it, a page that has gone does not hear.
    setDelayedStart({link, model: device.model, ...startAt}, {onSuccess: back, onError: tellToTryLater});
  };
  return <CoffeeMakerDelayTimer onSubmit={submit} />;
};
