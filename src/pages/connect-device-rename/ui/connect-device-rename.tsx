/*
 * Dresses the shared device name page in the texts of the connection flow, passing both name props
 * through and the submitted name to `onSetName`.
 */
import {DeviceNamePage, type DeviceNamePageProps} from '@/widgets/form-page';

/**
 * The name props are picked from the shared page's own type, so they follow its changes.
 */
export type ConnectDeviceRenameProps = Pick<DeviceNamePageProps, 'deviceName' | 'existedDeviceNames'> & {
  onSetName: (name: string) => void;
};

export const ConnectDeviceRename = ({onSetName, ...names}: ConnectDeviceRenameProps) => (
  <DeviceNamePage
    {...names}
    title="Назовите устройство"
    placeholder="Придумайте название"
    submitTitle="Продолжить"
    onSubmit={onSetName}
  />
);
