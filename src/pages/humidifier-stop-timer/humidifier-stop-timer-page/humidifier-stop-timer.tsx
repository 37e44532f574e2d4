/*
 * Wraps the shared stop timer and fixes its hours at 1 to 12.
 */
import {StopTimer, type StopTimerProps} from '@/widgets/form-page';

const hours = Array.from({length: 12}, (_, hour) => hour + 1);

export const HumidifierStopTimer = (props: StopTimerProps) => <StopTimer {...props} hours={hours} />;
