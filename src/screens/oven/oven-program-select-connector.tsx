/*
 * Offers the oven's presets and sends the chosen one as an order. `select` checks the choice and
 * the link, `order` carries the 'SetProgram' step, and `setProgram` is handed over as `onDone`, so
 * the stored choice follows the oven's and not the press.
 */
import {useOrder} from '@/entities/appliance';
import {programChoice} from '@/entities/cooking';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {useOven} from '@/entities/oven';
import {OvenProgramSelect} from '@/pages/oven-program-select';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {tellToTryLater} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import type {OvenRoutes} from './routes';

/** The oven is told at once, and its choice is kept only if it agrees. */
export const OvenProgramSelectConnector = ({device}: {device: LocalDevice}) => {
  const link = useLink(device);
  const {presets, currentPreset, setProgram} = useOven(device);
  const {to, toTop} = useMove<OvenRoutes>();
  useTrackScreenView({screenClass: 'devices', screen: 'ovenProgramChoosing'});

  const {order, isUnderWay} = useOrder({
    link,
    steps: async (program: number) => [{send: 'SetProgram', values: {program}, needs: 'success'}],
    onDone: setProgram,
    onRefused: toTop,
  });
  const select = (id?: number) => {
    // A missing `id` and one that no preset has both find nothing, and end in the message and the
    // way to the top.
    const preset = presets.find(preset => preset.id === id);
    // The return keeps a choice that is sent from running on into the message below.
    if (preset && link.can('SetProgram')) return order(preset.id, () => to('ovenProgramSettings'));
    tellToTryLater();
    toTop();
  };
  return (
    <OvenProgramSelect {...programChoice(presets, currentPreset)} isLoading={isUnderWay} onSelect={select} />
  );
};
