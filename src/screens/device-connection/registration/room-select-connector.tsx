import {DEVICES_QUERY_KEYS, DeviceModel, usePostDeviceConnection, useScannedDevices} from '@/entities/device';
import {RoomSelect} from '@/pages/room-select';
import {queryClient} from '@/shared/api/query';
import type {NamedDevice} from '../routes';
import {useAddingMove} from '../use-adding-move';
import {onRefusal} from './on-refusal';
import {bluetoothRequest, networkRequest, toLocalDevice} from './registration-request';
import {useRoomChoice} from './use-room-choice';

type Props = {device: NamedDevice; protocol: 'BLE' | 'TUYA'};

/** Registers an appliance that the phone has paired itself: it can be used at once. */
export const RoomSelectConnector = ({device, protocol}: Props) => {
  const {leaveFor} = useAddingMove();
  const registration = usePostDeviceConnection();
  const scanned = useScannedDevices().find(({macAddress}) => macAddress === device.deviceMacAddress);

  const requestFor = (roomId: string) => {
    if (protocol === 'TUYA') return networkRequest(device, roomId, protocol);
    return scanned && bluetoothRequest(device, roomId, scanned);
  };

  const register = (roomId: string) => {
    const request = requestFor(roomId);
    if (!request) return;
    registration.mutate(request, {
      onSuccess: async () => {
        DeviceModel.addDevice(toLocalDevice(device, roomId));
        await queryClient.invalidateQueries({queryKey: DEVICES_QUERY_KEYS.list()});
        leaveFor('connectDeviceAdded', {deviceModel: device.deviceModel});
      },
      onError: onRefusal({409: () => leaveFor('connectDeviceConflict')}),
    });
  };

  return <RoomSelect {...useRoomChoice(device)} hasFailed={registration.isError} onSelectRoom={register} />;
};
