import {runSteps} from '@/entities/appliance';
import {useIsHeatingWithBoiling} from '@/entities/kettle';
import {useLink} from '@/entities/link';
import {readKettleState} from '@/entities/wifi-commands';
import {ProgressIndicatorKettleWithoutAnimation} from '@/shared/ui/molecules';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';
import {initialKettle, pressPower, showKettle} from './kettle-state';
import {useBars} from './use-bars';
import {useCardState} from './use-card-state';

/** A kettle can be switched from its card. */
export const WiFiKettleCard = ({device, ...frame}: CardProps) => {
  const [kettle, setKettle, dropUnderWay] = useCardState(device, {
    initial: initialKettle,
    read: readKettleState,
    show: showKettle,
  });
  const link = useLink(device);
  const isHeatingWithBoiling = useIsHeatingWithBoiling(device.id);
  const bars = useBars();

  const press = async () => {
    const pressed = pressPower(kettle, isHeatingWithBoiling);
    dropUnderWay();
    setKettle(pressed.kettle);
    if (!pressed.command) return;
    const {name, ...values} = pressed.command;
    // In turn with what the kettle's own page has ordered.
    if (await runSteps(link, [{send: orders[name], values}])) return;
    // Unless the kettle has told more since, it is as it was.
    setKettle(shown => (shown === pressed.kettle ? kettle : shown));
  };

  return (
    <DeviceCardFrame {...frame} power={{isOn: kettle.isWorked ?? false, onPress: press}}>
      {device.isShowStatus && (
        <>
          <StatusLine>{kettle.status}</StatusLine>
          <ProgressIndicatorKettleWithoutAnimation
            {...bars}
            currentValue={kettle.currentTemperature}
            maxValue={kettle.temperature}
          />
        </>
      )}
    </DeviceCardFrame>
  );
};

const orders = {stop: 'Stop', heat: 'SetTemperature', boil: 'StartBoil'};
