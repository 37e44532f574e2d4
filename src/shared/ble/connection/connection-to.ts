import {beginWork} from '@/shared/lib/unfinished-work';
import {whileInFront} from '@/shared/lib/while-in-front';
import {alert} from '@/shared/platform/alert';
import {endAll} from '@/shared/platform/end-all';
import {sdk} from '../central';
import {
  type Address,
  type ApplianceConnection,
  type ConnectResult,
  createApplianceConnection,
} from './appliance-connection';

const connections = new Map<string, ApplianceConnection>();

/** One for all pages of an appliance. */
export const connectionTo = ({macAddress, model}: Address) => {
  const connection =
    connections.get(macAddress) ?? createApplianceConnection({macAddress, model}, sdk.connection);
  connections.set(macAddress, connection);
  return connection;
};

const failures: Partial<Record<ConnectResult, [title: string, message: string]>> = {
  lost: ['Ошибка подключения', 'Попробуйте подключиться через несколько секунд'],
  refused: ['Ошибка авторизации устройства', 'Необходимо пройти процедуру подключения устройства'],
};

type Keeping = {
  keep: () => () => void;
  /** Tells the person when it fails. */
  connect: () => void;
  /** Nobody has asked for it: the page alone shows when it fails. */
  connectAgain: () => void;
  isKeptAway?: boolean;
};

/**
 * Connects the appliance of a page that has opened. An appliance takes one phone at a time: one that lies in a pocket lets
 * it go, and connects again once the app is back. Returns what ends the keeping.
 */
export const keepForPage = ({keep, connect, connectAgain, isKeptAway}: Keeping) => {
  let next = connect;
  const begin = () => {
    const leave = keep();
    next();
    next = connectAgain;
    return leave;
  };
  return isKeptAway ? endAll(begin(), beginWork()) : whileInFront(begin);
};

/** For a page that has asked for the connection. */
export const tellFailure = (result: ConnectResult | null) => {
  const failure = result && failures[result];
  if (failure) alert(...failure);
};
