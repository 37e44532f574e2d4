import {useIsHeatingWithBoiling} from '@/entities/kettle';
import {readKettleState} from '@/entities/wifi-commands';
import {ProgressIndicatorKettleWithoutAnimation} from '@/shared/ui/molecules';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';
import {initialKettle, pressPower, showKettle} from './kettle-state';
import {useBars} from './use-bars';
import {useCardState} from './use-card-state';
import {useKettleCommands} from './use-kettle-commands';

/** A kettle can be switched from its card. */
export const WiFiKettleCard = ({device, ...frame}: CardProps) => {
  const [kettle, setKettle, dropUnderWay] = useCardState(device, {
    initial: initialKettle,
    read: readKettleState,
    show: showKettle,
  });
  const isHeatingWithBoiling = useIsHeatingWithBoiling(device.id);
  const send = useKettleCommands(device.id);
  const bars = useBars();

  const press = () => {
    const pressed = pressPower(kettle, isHeatingWithBoiling);
    dropUnderWay();
    setKettle(pressed.kettle);
    // Unless the kettle has told more since, it is as it was.
    const putBack = () => setKettle(shown => (shown === pressed.kettle ? kettle : shown));
    if (pressed.command) send(pressed.command, putBack);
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
