import {useUnit} from 'effector-react';
import {useMemo} from 'react';
import {createAppStore} from '@/shared/lib/store';
import {bluetooth, type Peripheral} from '@/shared/platform/bluetooth';
import type {PairToken} from '../packets';
import {createUarts, type UartState} from './uart';

export const uartOf = createUarts(bluetooth);

const $none = createAppStore<UartState>('gone');

/** The command service of a connected peripheral, which others may use at the same time. For callers of their own. */
export const useUART = (peripheral: Peripheral | null) => {
  // Asking at each drawing would open a new channel whenever one has failed.
  const uart = useMemo(() => peripheral && uartOf(peripheral), [peripheral]);
  const state = useUnit(uart?.$state ?? $none);
  const isAuth = state === 'authorised';
  const isExist = isAuth || state === 'present';
  return {
    isIdle: state === 'checking' || state === 'gone',
    isExist,
    isAuth,
    sendCommand: isExist ? uart?.sendCommand : undefined,
    auth: async (token: PairToken) => uart?.auth(token).catch(() => false) ?? false,
    pair: async () => (uart ? uart.pair() : null),
  };
};
