import type {Reply} from '@/shared/ble';

/** For an order's `needs`: not every model says that it has obeyed, but whichever refuses says so. */
export const isNotRefused = ({success}: Partial<Reply>) => success !== false;
