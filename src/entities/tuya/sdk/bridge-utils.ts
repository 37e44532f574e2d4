import {tuyaBridge} from '@/shared/platform/tuya';

/** The native events: each object tells under a name of its own. */
export const bridgeUtils = {
  GROUPLISTENER: 'groupListener',
  HARDWAREUPGRADELISTENER: 'hardwareUpgradeListener',
  DEVLISTENER: 'devListener',
  SUBDEVLISTENER: 'subDevListener',
  HOMESTATUS: 'homeStatus',
  HOMECHANGE: 'homeChange',
  SINGLETRANSFER: 'SingleTransfer',
  SWEEPER_P2P: 'sweeperP2P',

  addEvent: <Event>(name: string, listener: (event: Event) => void) => tuyaBridge.on(name, listener),
  bridge: (listener: string, id: string) => `${listener}//${id}`,
};
