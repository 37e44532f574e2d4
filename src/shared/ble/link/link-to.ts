/*
 * Holds the links by MAC address for as long as the module lives, and puts failed attempts into
 * words for the person. A later call with a known address gets the first link back, and the model
 * it passes is not used.
 */
import {alert} from '@/shared/platform/alert';
import {sdk} from '../central';
import {type Address, type BleLink, createLink, type Outcome} from './link';

const links = new Map<string, BleLink>();

/** One for all pages of an appliance. */
export const linkTo = ({macAddress, model}: Address) => {
  const link = links.get(macAddress) ?? createLink({macAddress, model}, sdk.connection);
  links.set(macAddress, link);
  return link;
};

const failures: Partial<Record<Outcome, [title: string, message: string]>> = {
  lost: ['Ошибка подключения', 'Попробуйте подключиться через несколько секунд'],
  refused: ['Ошибка авторизации устройства', 'Необходимо пройти процедуру подключения устройства'],
};

/** For a page that has asked for the connection. */
export const tellFailure = (outcome: Outcome | null) => {
  // Null, "ready" and "unsupported" have no text here, so they show no alert.
  const failure = outcome && failures[outcome];
  if (failure) alert(...failure);
};
