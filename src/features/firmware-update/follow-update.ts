import type {Answers} from '@/shared/api';
import {createPoller} from '@/shared/lib/poll';
import {startPatience} from '@/shared/lib/while-in-front';
import type {FirmwareUpdateStatus} from './status';

type Versions = Answers['getV1CommandsFirmwareVersion'];

type Around = {
  cloud: {
    /** How much of the firmware the appliance has got. */
    readPercent: () => Promise<number>;
    readVersions: () => Promise<Versions>;
    install: () => void;
  };
  showPercent: (percent: number) => void;
  become: (status: FirmwareUpdateStatus) => void;
};

const SECOND = 1000;
const PATIENCE_MS = 60 * SECOND;

/** Looks how an update goes on, and says what it becomes, until the end that it returns is called. */
export const followUpdate = (status: FirmwareUpdateStatus, around: Around) => {
  if (status === 'LOADING') return followDownload(around);
  if (status === 'INSTALLING') return followInstallation(around);
};

const followDownload = ({cloud, showPercent, become}: Around) => {
  let stopWaiting = startPatience(() => become('FAILED'), PATIENCE_MS);
  let isComplete = false;
  const stopPolling = poll(cloud.readPercent, percent => {
    showPercent(Math.floor(percent));
    if (percent !== 100 || isComplete) return;
    isComplete = true;
    stopWaiting();
    cloud.install();
    stopWaiting = startPatience(() => become('INSTALLING'), SECOND);
  });
  return () => {
    stopPolling();
    stopWaiting();
  };
};

const followInstallation = ({cloud, become}: Around) => {
  const stopWaiting = startPatience(() => become('NOT_REQUESTED'), PATIENCE_MS);
  const stopPolling = poll(cloud.readVersions, versions =>
    become(isOutdated(versions) ? 'FAILED' : 'SUCCESS'),
  );
  return () => {
    stopPolling();
    stopWaiting();
  };
};

/** Asks once a second; a question without an answer is passed over. */
const poll = <Reading>(read: () => Promise<Reading>, onReading: (reading: Reading) => void) => {
  const poller = createPoller<Reading>({
    read,
    onReading: reading => {
      if (reading !== null) onReading(reading);
    },
  });
  const close = poller.open();
  const stop = poller.start(SECOND);
  return () => {
    stop();
    close();
  };
};

/** Whether the cloud has a newer firmware than the appliance. */
const isOutdated = ({firmwareVer = 0, latestFirmwareVersion = 0}: Versions) =>
  latestFirmwareVersion > firmwareVer;
