import {deviceInfo} from '@/shared/platform/device';
import {PAIR_TOKEN_SIZE, type PairToken} from './packets';

/** A token lies in secure storage: whoever shows it to the appliance waits for it. */
export type ReadPairToken = () => PairToken | Promise<PairToken>;

export const generatePairToken = (): PairToken => [...deviceInfo.randomBytes(PAIR_TOKEN_SIZE)];
