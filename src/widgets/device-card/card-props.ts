import type {LocalDevice} from '@/entities/device';
import type {DeviceCardFrameProps} from './frame';

/** What each kind of card is given: the device, and what its frame shows of it. */
export type CardProps = DeviceCardFrameProps & {device: LocalDevice};
