import {device} from '@/shared/platform/device';
import {PAIR_TOKEN_SIZE, type PairToken} from './packets';

/** A token lies in secure storage: its bytes, or the way to read them. */
export type PairTokenSource = PairToken | (() => PairToken | Promise<PairToken>);

export const readPairToken = async (source: PairTokenSource) =>
  typeof source === 'function' ? source() : source;

export const generatePairToken = (): PairToken => [...device.randomBytes(PAIR_TOKEN_SIZE)];
