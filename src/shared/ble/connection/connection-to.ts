import {alert} from '@/shared/platform/alert';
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

/** For a page that has asked for the connection. */
export const tellFailure = (result: ConnectResult | null) => {
  const failure = result && failures[result];
  if (failure) alert(...failure);
};
