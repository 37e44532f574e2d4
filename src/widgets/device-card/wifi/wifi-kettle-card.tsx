/*
 * Draws the card of a kettle and lets its power button command it. The link to the device feeds
 * both the traits and `useAppliance`; the state that comes back passes through `kettlePageValues`
 * before it is shown, and a press returns to the same reducer through `tell`.
 */
import {useAppliance} from '@/entities/appliance';
import {
  createKettle,
  kettlePageValues,
  reduceKettle,
  statusHeaderMap,
  useKettleTraits,
} from '@/entities/kettle';
import {useLink} from '@/entities/link';
import {ProgressIndicatorKettleWithoutAnimation} from '@/shared/ui/molecules';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';
import {useBars} from './use-bars';

/** A kettle can be switched from its card, by the rules of its page. */
export const WiFiKettleCard = ({device, ...frame}: CardProps) => {
  const link = useLink(device);
  const traits = useKettleTraits(device, link, {isCard: true});
  // The traits must be there first, as their `kind` shapes the initial state. A device that does
  // not show its state gets the rhythm 'never'.
  const {state, tell} = useAppliance({
    link,
    initial: createKettle(traits.kind),
    reduce: reduceKettle,
    traits,
    rhythm: device.isShowStatus ? 'inFocus' : 'never',
  });
  const {status, currentTemperature, selectedTemperature} = kettlePageValues(state, traits);
  // A silent kettle has its button disabled and its bar drawn as 0 of 100, whatever temperatures
  // the state holds.
  const isSilent = status === 'NOT_AVAILABLE';
  const isOn = status === 'ON';
  const bars = useBars();

  return (
    <DeviceCardFrame
      {...frame}
      power={{isOn, isDisabled: isSilent, onPress: () => tell({type: isOn ? 'stop' : 'start'})}}
    >
      {device.isShowStatus && (
        <>
          <StatusLine>{state.isLoading ? '' : statusHeaderMap[status]}</StatusLine>
          <ProgressIndicatorKettleWithoutAnimation
            {...bars}
            currentValue={isSilent ? 0 : currentTemperature}
            maxValue={isSilent ? 100 : selectedTemperature}
          />
        </>
      )}
    </DeviceCardFrame>
  );
};
