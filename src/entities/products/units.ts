import {formatOz, type ScalesWeight} from '@/shared/lib/antropometric-utils';

/** What a kitchen scale weighs in. */
export type Unit = keyof ScalesWeight;

export const UNITS: Record<Unit, string> = {g: 'г', oz: 'Ун'};

/** "250 г", "1 фун. 4 ун." */
export const formatScalesWeight = (weight: number, unit: Unit) =>
  unit === 'g' ? `${weight} ${UNITS.g}` : formatOz(weight);
