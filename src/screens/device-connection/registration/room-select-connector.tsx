/*
 * Sends the registration for the chosen room and leaves for the page of its result. The protocol
 * decides which request is built; isNew in the answer decides between the added and the conflict
 * page, and a 409 leads to the conflict page as well. A successful answer also puts the device
 * into the local store, ahead of the next fetch.
 */
import {DeviceModel, usePostDeviceConnection, useScannedDevices} from '@/entities/device';
import {RoomSelect} from '@/pages/room-select';
import {useWhenOnTop} from '@/shared/lib/navigation';
import type {NamedDevice} from '../routes';
import {useAddingMove} from '../use-adding-move';
import {onRefusal} from './on-refusal';
import {bluetoothRequest, networkRequest, toLocalDevice} from './registration-request';
import {useRoomChoice} from './use-room-choice';

type Props = {device: NamedDevice; protocol: 'BLE' | 'TUYA'};

/** Registers an appliance that the phone has paired itself: it can be used at once. */
export const RoomSelectConnector = ({device, protocol}: Props) => {
  const {leaveFor} = useAddingMove();
  const whenOnTop = useWhenOnTop();
  // Undefined when the search doesn't hold this address; the request then takes the device's own
  // type and the version 'unknown'.
  const scanned = useScannedDevices().find(({macAddress}) => macAddress === device.deviceMacAddress);
  const {send, isLoading, isError} = usePostDeviceConnection({
    onSuccess: (_answer, {hardwareId, roomId}) => {
      // The store is read when the answer arrives, not at render, so a device listed in the
      // meantime is seen.
      const isListed = DeviceModel.$devicesStore.getState().some(listed => listed.hardwareId === hardwareId);
      if (!isListed) DeviceModel.addDevice(toLocalDevice(device, roomId));
    },
    onError: onRefusal({409: () => whenOnTop(() => leaveFor('connectDeviceConflict'))}),
  });

  const requestFor = (roomId: string) =>
    protocol === 'TUYA'
      ? networkRequest(device, roomId, protocol)
      : bluetoothRequest(device, roomId, scanned);

  const register = (roomId: string) =>
    send(requestFor(roomId), ({isNew}) => {
      if (isNew) leaveFor('connectDeviceAdded', {deviceModel: device.deviceModel});
      else leaveFor('connectDeviceConflict');
    });

  return (
    <RoomSelect
      {...useRoomChoice(device)}
      isLoading={isLoading}
      hasFailed={isError}
      onSelectRoom={register}
    />
  );
};
