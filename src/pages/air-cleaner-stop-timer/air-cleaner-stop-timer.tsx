import {StopTimer, type StopTimerProps} from '@/widgets/form-page';

export const AirCleanerStopTimer = (props: StopTimerProps) => <StopTimer {...props} hours={[2, 4, 8]} />;
