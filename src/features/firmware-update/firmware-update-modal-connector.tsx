import {useEffect, useState} from 'react';
import {useFeatureToggle} from '@/entities/remote-config';
import {
  readFirmwarePercent,
  readFirmwareVersions,
  usePostInstallFirmwareUpdate,
  usePostStartFirmwareUpdate,
} from '@/entities/wifi-commands';
import {tabs} from '@/shared/platform/tabs';
import {followUpdate} from './follow-update';
import {updateStatus, useFirmwareUpdate} from './status';
import {FirmwareUpdateModal} from './ui/firmware-update-modal';

/** Stands on the page of an appliance that the cloud commands, and takes up an update that was begun before. */
export const FirmwareUpdateModalConnector = ({deviceId}: {deviceId: string}) => {
  const [isUpdateOpen] = useFeatureToggle(['is_software_update_available']);
  return isUpdateOpen && <UpdateInProgress key={deviceId} deviceId={deviceId} />;
};

const UpdateInProgress = ({deviceId}: {deviceId: string}) => {
  const {status, changeStatus} = useFirmwareUpdate(deviceId);
  const [percent, showPercent] = useState(0);
  // What comes of either command, the next readings tell.
  const {send: install} = usePostInstallFirmwareUpdate({meta: {isPressed: false}});
  const {send: start} = usePostStartFirmwareUpdate({
    onError: () => changeStatus('FAILED'),
    meta: {isPressed: false},
  });

  useEffect(() => {
    let release = () => {};
    const end = followUpdate(status, {
      cloud: {
        readPercent: () => readFirmwarePercent(deviceId),
        readVersions: () => readFirmwareVersions(deviceId),
        // Another tab may follow the same update, and one in the background goes no further by itself.
        install: () => {
          release = tabs.claim(`install ${deviceId}`, () => install(deviceId));
        },
      },
      showPercent,
      become: next => updateStatus({deviceId, status: next}),
    });
    return () => {
      end?.();
      release();
      showPercent(0);
    };
  }, [status, deviceId, install]);

  return (
    <FirmwareUpdateModal
      status={status}
      percent={percent}
      onSuccess={() => changeStatus('NOT_REQUESTED')}
      onDismiss={() => changeStatus('NOT_REQUESTED')}
      onRetry={() => {
        start(deviceId);
        changeStatus('LOADING');
      }}
    />
  );
};
