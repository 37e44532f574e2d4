import type {AirCleanerStatus} from '@/entities/air-cleaner';
import type {AirCleaningStatusProps} from '@/shared/ui/organisms/air-cleaning-status';

/** What the ring shows. While the cleaner works, that is how good the air is. */
export const rings: Record<AirCleanerStatus, Pick<AirCleaningStatusProps, 'status' | 'statusText'>> = {
  NOT_AVAILABLE: {status: 'disabled', statusText: 'Устройство не доступно'},
  NOT_READY: {status: 'disabled', statusText: 'Готов к работе'},
  READY: {status: 'fill', statusText: 'Готов к работе'},
  DELAYED_START: {status: 'loaderTimer', statusText: 'Готов к работе'},
  DELAY_STOP: {status: 'fillTimer'},
  ON: {status: 'fillTimer'},
};
