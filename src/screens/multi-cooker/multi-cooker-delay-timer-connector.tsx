/*
 * Orders a delayed start of the current program. The form's values and the program's length give
 * the delay, and useOrder sends what delayedStartSteps yields over the link, with back handed over
 * as what follows.
 */
import {useOrder} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {delayedStartSteps, type MultiCookerPreset, useMultiCooker} from '@/entities/multi-cooker';
import {MultiCookerDelayTimer} from '@/pages/multi-cooker-delay-timer';
import {tellToTryLater} from '@/shared/lib/snack';
import {joinTime} from '@/shared/lib/time';
import {useMove} from '@/shared/routes';
import {type DelayTimerFormValues, getDelayTime} from '@/widgets/delay-timer-form';
import {useTrackOrder} from './use-track-order';

type Order = {preset: MultiCookerPreset; delay: number};

export const MultiCookerDelayTimerConnector = ({device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const {currentPreset: preset, currentProgram} = useMultiCooker(device);
  const {back} = useMove();
  useTrackOrder('multicookerStartTimer', link);
  const {order, isUnderWay} = useOrder({
    link,
    steps: async ({preset, delay}: Order, link) =>
      delayedStartSteps(device.model, preset, currentProgram, delay, link),
  });

  const programMinutes = joinTime(currentProgram.cookingTime);
  const submit = (values: DelayTimerFormValues) => {
    const delay = getDelayTime({...values, programMinutes});
    const canSend = link.can('SetFullProgram');
    // An order needs a preset, a delay other than zero and a link that takes SetFullProgram.
    // Otherwise nothing is sent: the message to try later appears only if the link is the cause,
    // and the page closes except over the cloud, where it stays open.
    if (preset && delay && canSend) return order({preset, delay}, back);
    if (!canSend) tellToTryLater();
    if (link.carrier !== 'cloud') back();
  };
  return (
    <MultiCookerDelayTimer programDutationMinutes={programMinutes} isLoading={isUnderWay} onSubmit={submit} />
  );
};
