import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent} from 'react';
import {alert} from '@/shared/platform/alert';
import {sdk} from '../central';
import type {ReadPairToken} from '../pair-token';
import {uartOf} from '../uart';
import {createUartLink, type Outcome} from './uart-link';

export type BluetoothAppliance = {
  macAddress: string;
  model: string;
  pairToken: ReadPairToken;
};

const links = new Map<string, ReturnType<typeof createUartLink>>();

const linkOf = ({macAddress, model}: BluetoothAppliance) => {
  const link = links.get(macAddress) ?? createUartLink({macAddress, model}, {...sdk, uartOf});
  links.set(macAddress, link);
  return link;
};

/**
 * The link to an appliance, one for all its pages. Its home page keeps the connection as long as it is mounted; the
 * pages above use it, and find it lost or never made when there is no home page below.
 */
export const useUartLink = (appliance: BluetoothAppliance, {isHome = false} = {}) => {
  const link = linkOf(appliance);
  const state = useUnit(link.$state);
  const reconnect = useCallback(() => link.connect().then(tellFailure), [link]);
  const enter = useEffectEvent(() => link.keep(appliance.pairToken));

  useEffect(() => {
    if (!isHome) return;
    const leave = enter();
    reconnect();
    return leave;
  }, [isHome, reconnect]);

  return {state, sendCommand: link.sendCommand, reconnect, keep: link.keep};
};

const failures: Partial<Record<Outcome, [title: string, message: string]>> = {
  lost: ['Ошибка подключения', 'Попробуйте подключиться через несколько секунд'],
  refused: ['Ошибка авторизации устройства', 'Необходимо пройти процедуру подключения устройства'],
};

function tellFailure(outcome: Outcome | null) {
  const failure = outcome && failures[outcome];
  if (failure) alert(...failure);
}
