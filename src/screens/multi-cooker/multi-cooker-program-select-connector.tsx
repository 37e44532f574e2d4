/*
 * Sends the chosen program to the multicooker before moving on. select checks the preset and the
 * link, and order runs choiceSteps; setProgram waits for onDone, so a refused choice leaves the
 * stored program as it was.
 */
import {useOrder} from '@/entities/appliance';
import {programChoice} from '@/entities/cooking';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {choiceSteps, type MultiCookerPreset, useMultiCooker} from '@/entities/multi-cooker';
import {MultiCookerProgramSelect} from '@/pages/multi-cooker-program-select';
import {tellToTryLater} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import type {MultiCookerRoutes} from './routes';
import {useTrackOrder} from './use-track-order';

export const MultiCookerProgramSelectConnector = ({device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const {presets, currentPreset, setProgram} = useMultiCooker(device);
  const {to, toTop} = useMove<MultiCookerRoutes>();
  useTrackOrder('multicookerProgramChoosing', link);
  const {order, isUnderWay} = useOrder({
    link,
    steps: async (preset: MultiCookerPreset, link) => choiceSteps(device.model, preset, link),
    onDone: preset => setProgram(preset.id),
    onRefused: toTop,
  });

  const select = (id?: number) => {
    const preset = presets.find(preset => preset.id === id);
    // An id that matches no preset ends like a link that cannot take SetFullProgram: a message,
    // then toTop, and no order.
    if (!preset || !link.can('SetFullProgram')) {
      tellToTryLater();
      return toTop();
    }
    // A preset marked unavailableProgramSetting skips the settings screen.
    order(preset, () => (preset.unavailableProgramSetting ? toTop() : to('multiCookerProgramSettings')));
  };
  return (
    <MultiCookerProgramSelect
      {...programChoice(presets, currentPreset)}
      isLoading={isUnderWay}
      onSelect={select}
    />
  );
};
