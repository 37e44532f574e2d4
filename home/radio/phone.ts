import type {Clock} from '../clock';
import {createNotifications} from './notifications';

type Settings = {
  adapter: 'on' | 'off' | 'unauthorized' | 'unsupported' | 'resetting' | 'unknown';
  isLocationOn: boolean;
  /** Permissions that are not granted; `answer` is what the person says when asked. */
  missing: string[];
  answer: 'granted' | 'denied' | 'blocked';
  wifi: {name: string; frequency: number};
  remoteConfig: Record<string, string | boolean>;
};

type Told =
  | 'adapterStateChanged'
  | 'locationChanged'
  | 'linkOpened'
  | 'smsReceived'
  | 'messageReceived'
  | 'messagePressed'
  | 'notificationEvent';

type Listener = (event: Told, ...values: unknown[]) => void;

/** The phone that the browser stands in for: its radio, settings and services. */
export const createPhone = (clock: Clock) => {
  const settings: Settings = {
    adapter: 'on',
    isLocationOn: true,
    missing: [],
    answer: 'granted',
    wifi: {name: 'Home', frequency: 2437},
    remoteConfig: {},
  };
  const listeners = new Set<Listener>();
  const tell: Listener = (event, ...values) => {
    for (const listener of listeners) listener(event, ...values);
  };
  return {
    settings,
    screenViews: [] as Record<string, string>[],
    openedSettings: [] as string[],
    /** From the first question for it until it is deleted. */
    pushToken: null as string | null,
    notifications: createNotifications(clock, tell),
    tell,
    change(changes: Partial<Settings>) {
      Object.assign(settings, changes);
      if (changes.adapter) tell('adapterStateChanged', changes.adapter);
      if (changes.isLocationOn !== undefined) tell('locationChanged', changes.isLocationOn);
    },
    openLink: (link: string) => tell('linkOpened', link),
    receiveSms: (text: string) => tell('smsReceived', text),
    onTold(listener: Listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
};
