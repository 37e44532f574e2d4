import type {Clock} from '../clock';

const DOWNLOAD_MS = {good: 2000, failing: 2000, silent: 2000, slow: 600_000};
const INSTALLATION_MS = 1000;

/** Of an appliance that the cloud commands; the cloud offers a newer one. */
export const createFirmware = (clock: Clock) => {
  const versions = {firmwareVer: 1, latestFirmwareVersion: 2};
  let startedAt = clock.now();
  let isInstalledAt = 0;
  return {
    versions,
    /** How an update goes: the slow one is never ready in time, the failing one stays old, the silent one never comes back. */
    nature: 'good' as keyof typeof DOWNLOAD_MS,
    /** Undefined while the appliance starts anew, and doesn't answer. */
    read() {
      if (clock.now() < isInstalledAt) return undefined;
      if (isInstalledAt && this.nature === 'good') versions.firmwareVer = versions.latestFirmwareVersion;
      isInstalledAt = 0;
      return versions;
    },
    download() {
      startedAt = clock.now();
    },
    percent() {
      return Math.min(100, Math.floor((100 * (clock.now() - startedAt)) / DOWNLOAD_MS[this.nature]));
    },
    install() {
      isInstalledAt = this.nature === 'silent' ? Number.POSITIVE_INFINITY : clock.now() + INSTALLATION_MS;
    },
  };
};
