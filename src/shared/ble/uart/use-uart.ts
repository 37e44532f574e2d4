import {useUnit} from 'effector-react';
import {createAppStore} from '@/shared/lib/store';
import {bluetooth, type Peripheral} from '@/shared/platform/bluetooth';
import type {PairToken} from '../packets';
import {createUarts, type UartState} from './uart';

export const uartOf = createUarts(bluetooth);

const $none = createAppStore<UartState>('gone');

/** The command service of a connected peripheral, which others may use at the same time. */
export const useUART = (peripheral: Peripheral | null) => {
  const uart = peripheral && uartOf(peripheral);
  const state = useUnit(uart?.$state ?? $none);
  const isAuth = state === 'authorised';
  const isExist = isAuth || state === 'present';
  return {
    isIdle: state === 'checking' || state === 'gone',
    isExist,
    isAuth,
    sendCommand: isExist ? uart?.sendCommand : undefined,
    auth: async (token: PairToken) => (uart ? uart.auth(token) : false),
    pair: async () => (uart ? uart.pair() : null),
  };
};
