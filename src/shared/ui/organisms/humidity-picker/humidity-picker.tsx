import {usePickerLook} from '../arc-dial';
import {ArcPicker, type ArcPickerProps} from '../arc-picker';
import {Heater} from '../cooking-status';

export type HumidityPickerProps = ArcPickerProps & {
  /** Degrees, for the badge that `isShowTemperature` brings. */
  valueTemperature?: number;
  isShowTemperature?: boolean;
};

/** Picks a humidity in steps of five percent, and shows the measured one beside it. */
export const HumidityPicker = ({valueTemperature, isShowTemperature, ...props}: HumidityPickerProps) => (
  <ArcPicker
    {...props}
    unit="%"
    stepSize={5}
    look={usePickerLook(0.1)}
    badge={isShowTemperature === true && <Heater temperature={valueTemperature} />}
  />
);
