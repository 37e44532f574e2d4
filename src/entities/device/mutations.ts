import {type CreateEndProgramRequestV2, deviceApi} from '@/shared/api';
import {mutationHook, readAnew, useUnderWay} from '@/shared/api/query';
import {acceptInvitation} from './accept-invitation';
import {changeDeviceManagement, changeName, changeRoom, removeDeviceById} from './device-model';
import {DEVICES_QUERY_KEYS} from './query-keys';
import {registerDevice} from './register-device';

// What success makes stale is read again by itself, and the phone's own list of the devices is changed here.

export const usePostDeviceConnection = mutationHook({
  mutationFn: registerDevice,
  waitsFor: () => [DEVICES_QUERY_KEYS.list()],
});

/** Takes the token of a share link; the answer is the device. */
export const usePostDevicesShare = mutationHook({
  severalAtOnce: 'different',
  mutationFn: acceptInvitation,
  invalidates: () => [DEVICES_QUERY_KEYS.list()],
});

/** `typeId` is the device's id. */
export const usePutDeviceName = mutationHook({
  mutationFn: ({name, typeId}: {name: string; typeId: string}) =>
    deviceApi.putV1DevicesSettingsNameTypeId({typeId, updateSettingsNameRequest: {name}}),
  doubts: () => [DEVICES_QUERY_KEYS.list()],
  onSuccess: (_answer, {name, typeId}) => changeName({id: typeId, name}),
});

export const usePutDeviceRoom = mutationHook({
  severalAtOnce: 'all',
  // In the order of the presses, so that the last one holds.
  scope: {id: 'device-room'},
  mutationFn: ({deviceId, roomId}: {deviceId: string; roomId: string}) =>
    deviceApi.putV1DevicesSettingsRoomTypeId({typeId: deviceId, updateSettingsRoomRequest: {roomId}}),
  waitsFor: () => [DEVICES_QUERY_KEYS.list()],
  onSuccess: (_answer, {deviceId, roomId}) => changeRoom({id: deviceId, roomId}),
});

type Management = {userDeviceId: string; managedByGateway: boolean};

const management = ['device-management'];

export const usePutDeviceManagement = mutationHook({
  severalAtOnce: 'all',
  mutationKey: management,
  // In the order of the presses, so that the last one holds.
  scope: {id: 'device-management'},
  mutationFn: (updateDeviceManagedByGatewayRequest: Management) =>
    deviceApi.putV1DevicesManagedByGateway({updateDeviceManagedByGatewayRequest}),
  doubts: () => [DEVICES_QUERY_KEYS.list()],
  onSuccess: (_answer, {userDeviceId: id, managedByGateway: isManagedByGateway}) =>
    changeDeviceManagement({id, isManagedByGateway}),
});

/** Whether a gateway is to have the device by what was pressed last; undefined when no press is under way. */
export const useManagementUnderWay = () => {
  const sent = useUnderWay<Management>(management);
  return (id: string) => sent.findLast(({userDeviceId}) => userDeviceId === id)?.managedByGateway;
};

/** Each time the cloud makes a new link. */
export const useGetDevicesShareLink = mutationHook({
  mutationFn: (deviceId: string) => deviceApi.getV1DevicesShareLink({deviceId}),
});

type Guest = {deviceId: string; userId: string};

const guestRemoval = ['device-guest-removal'];

export const useShareDeviceDeleteUser = mutationHook({
  severalAtOnce: 'different',
  mutationKey: guestRemoval,
  mutationFn: (guest: Guest) => deviceApi.deleteV1DevicesShareUsers(guest),
  waitsFor: ({deviceId}) => [DEVICES_QUERY_KEYS.shareUsers(deviceId)],
});

/** Who is just being removed from a device. */
export const useLeavingGuests = (wanted: string) =>
  useUnderWay<Guest>(guestRemoval).flatMap(({deviceId, userId}) => (deviceId === wanted ? userId : []));

/** A device that can't be deleted may be gone already: the list is read again then too. */
export const useDeleteDevices = mutationHook({
  mutationFn: (id: string) => deviceApi.deleteV1Devices({id}),
  onSuccess: (_answer, id) => removeDeviceById(id),
  onSettled: (_answer, _error, _id, _result, {client}) => void readAnew(client, [DEVICES_QUERY_KEYS.list()]),
});

export const useDeleteDeviceHistory = mutationHook({
  severalAtOnce: 'different',
  mutationFn: (entry: {infoId: number | string}) => deviceApi.deleteV1DevicesHistory(entry),
  waitsFor: () => [DEVICES_QUERY_KEYS.history()],
});

/** Tells the cloud that a program has come to its end. */
export const useFinishProgram = mutationHook({
  severalAtOnce: 'all',
  mutationFn: (createEndProgramRequestV2: CreateEndProgramRequestV2) =>
    deviceApi.postV2DevicesProgramsFinish({createEndProgramRequestV2}),
  invalidates: () => [DEVICES_QUERY_KEYS.history()],
  meta: {isPressed: false},
});
