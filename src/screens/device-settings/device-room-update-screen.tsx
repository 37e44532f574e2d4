/*
 * Lets the user put a device in another room. A press on a room sends the change at once, without
 * a separate save, and a snack tells the outcome.
 */
import {useDevice, usePutDeviceRoom} from '@/entities/device';
import {deviceRoomMap} from '@/entities/device-family';
import {useRooms} from '@/entities/room';
import {DeviceRoomUpdate} from '@/pages/device-room-update';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {Snack, say, untilTouched} from '@/shared/lib/snack';
import type {Routes} from '@/shared/routes';

export const DeviceRoomUpdateScreen = ({deviceId, deviceType}: Routes['deviceSettings']) => {
  useTrackScreenView({screenClass: 'devices', screen: deviceRoomMap[deviceType]});
  const device = useDevice(deviceId);
  const {rooms, isLoading: isRoomsLoading, onRetry} = useRooms();
  const {send, underWay} = usePutDeviceRoom({
    onSuccess: () => Snack.info({message: 'Изменения сохранены', ...untilTouched}),
    onError,
  });
  // The room being sent is marked as active before the cloud answers. When nothing is under way
  // the mark follows the device's own room, so a failed change moves it back; null means no room
  // is marked.
  return (
    <DeviceRoomUpdate
      rooms={rooms}
      activeRoomId={underWay?.roomId ?? device?.roomId ?? null}
      isRoomsLoading={isRoomsLoading}
      onRetry={onRetry}
      onSelectRoom={roomId => send({deviceId, roomId})}
    />
  );
};

const tellNotMoved = say('Ошибка изменения комнаты устройства', untilTouched);
const tellNotInSync = say('Ошибка синхронизации с сервером. Попробуйте ещё раз.', untilTouched);
/**
 * Built when the module loads, so it has to stand below the messages it uses. Only 404 speaks of
 * synchronization.
 */
const onError = apiErrorGuard({400: tellNotMoved, 403: tellNotMoved, 404: tellNotInSync, 422: tellNotMoved});
