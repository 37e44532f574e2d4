/*
 * Adapts the shared name form to renaming: it starts from the current name, must be changed, and
 * hands the new name to the caller.
 */
import {DeviceNamePage} from '@/widgets/form-page';

export type DeviceRenameProps = {
  deviceName: string;
  /** The device's own name counts too. */
  existedDevices: string[];
  /**
   * Shown as the form's loading state while the name is being sent.
   */
  isSendingData: boolean;
  onSaveDeviceNamePress: (name: string) => void;
};

export const DeviceRename = ({
  deviceName,
  existedDevices,
  isSendingData,
  onSaveDeviceNamePress,
}: DeviceRenameProps) => (
  <DeviceNamePage
    deviceName={deviceName}
    existedDeviceNames={existedDevices}
    submitTitle="Сохранить"
    needsChange
    isLoading={isSendingData}
    onSubmit={onSaveDeviceNamePress}
  />
);
