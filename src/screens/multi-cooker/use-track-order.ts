import type {Link} from '@/entities/link';
import {useTrackScreenView} from '@/shared/lib/analytics';

/** Logs each view of a further page; of those that order through the cloud none. */
export const useTrackOrder = (screen: string, {carrier}: Link) =>
  useTrackScreenView(carrier === 'cloud' ? {} : {screenClass: 'devices', screen});
