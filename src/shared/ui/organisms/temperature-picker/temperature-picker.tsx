import {usePickerLook} from '../arc-dial';
import {ArcPicker, type ArcPickerProps} from '../arc-picker';

export type TemperaturePickerProps = ArcPickerProps;

/** Picks whole degrees, and shows the measured temperature beside them. */
export const TemperaturePicker = (props: TemperaturePickerProps) => (
  <ArcPicker {...props} unit="°C" stepSize={1} look={usePickerLook(0.02)} />
);
