/*
 * Compares the installed firmware version with the latest one and starts the update. Once the
 * start is accepted, the device's update status becomes LOADING and the user is taken out of the
 * settings; a failed start is told in a snack and leaves the page open.
 */
import {deviceFirmwareMap} from '@/entities/device-family';
import {useGetFirmwareUpdateVersion, usePostStartFirmwareUpdate} from '@/entities/wifi-commands';
import {useFirmwareUpdate} from '@/features/firmware-update';
import {DeviceFirmwareUpdate} from '@/pages/device-firmware-update';
import {useWait} from '@/shared/api/query';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say} from '@/shared/lib/snack';
import {type Routes, useMove} from '@/shared/routes';

export const DeviceFirmwareUpdateScreen = ({deviceId, deviceType}: Routes['deviceSettings']) => {
  useTrackScreenView({screenClass: 'devices', screen: deviceFirmwareMap[deviceType]});
  const {toTop, back} = useMove();
  const {changeStatus} = useFirmwareUpdate(deviceId);
  // With both times at zero no earlier answer is reused, so each visit asks for the versions
  // afresh.
  const versions = useGetFirmwareUpdateVersion({
    userDeviceId: deviceId,
    staleTime: 0,
    gcTime: 0,
    meta: {isPressed: true},
  });
  // Until an answer comes both versions are 0, and 0 > 0 offers no update. With 3 installed and 4
  // as the latest, 4 > 3 does.
  const {firmwareVer: currentVersion = 0, latestFirmwareVersion: newVersion = 0} = versions.data?.data ?? {};
  const {send, isLoading: isInstalling} = usePostStartFirmwareUpdate({
    onSuccess: () => changeStatus('LOADING'),
    onError: tellNotStarted,
    meta: {isPressed: false}, // this says it
  });
  // The order matters: toTop first drops the screens above the settings' first one, so that back
  // then leaves from there.
  const goToDevice = () => {
    toTop();
    back();
  };
  return (
    <DeviceFirmwareUpdate
      currentVersion={currentVersion}
      newVersion={newVersion}
      hasUpdate={newVersion > currentVersion}
      {...useWait(versions)}
      isInstalling={isInstalling}
      installUpdate={() => send(deviceId, goToDevice)}
    />
  );
};

const tellNotStarted = say('Не удалось запустить процесс обновления');
