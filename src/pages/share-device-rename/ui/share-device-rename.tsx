/*
 * Sets the texts of the shared device name page for a guest device, and wraps the submitted string
 * as {deviceName}, the shape onSetName expects.
 */
import {DeviceNamePage, type DeviceNamePageProps} from '@/widgets/form-page';

export type ShareDeviceRenameProps = Pick<
  DeviceNamePageProps,
  'deviceName' | 'existedDeviceNames' | 'isLoading'
> & {onSetName: (values: {deviceName: string}) => void};

export const ShareDeviceRename = ({onSetName, ...names}: ShareDeviceRenameProps) => (
  <DeviceNamePage
    {...names}
    title="Назовите устройство"
    placeholder="Придумайте название"
    submitTitle="Продолжить"
    onSubmit={deviceName => onSetName({deviceName})}
  />
);
