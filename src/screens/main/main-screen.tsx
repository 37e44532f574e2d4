/*
 * Puts the main screen together from the account's devices, the chosen room and the routes that
 * lead on. useDeviceList supplies devices and rooms, viewOf narrows them by the room held in state
 * here, and the result is spread into Main with the handlers. Whether a pressed device can be
 * opened is left to useOpenDevice.
 */
import {useState} from 'react';
import {useTuyaDevicesGetDetails} from '@/entities/tuya';
import {Main} from '@/pages/main';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';
import {viewOf} from './main-view';
import {useDeviceList} from './use-device-list';
import {useOpenDevice} from './use-open-device';

export const MainScreen = () => {
  useTrackScreenView({screenClass: 'main', screen: 'main'});
  const move = useMove();
  const openDevice = useOpenDevice();
  const {devices, rooms, isLoading, onRetry, refresh} = useDeviceList();
  // Holds what the user chose, not the room in force: viewOf answers null for a room that has
  // gone, and the choice counts again should that room return.
  const [chosenRoomId, chooseRoom] = useState<string | null>(null);
  const view = viewOf({devices, rooms, chosenRoomId});
  useTuyaDevicesGetDetails();

  return (
    <Main
      {...view}
      rooms={rooms}
      isLoading={isLoading}
      onRetry={onRetry}
      {...useRefreshing(refresh)}
      onRoomPress={chooseRoom}
      onDevicePress={openDevice}
      onNotificationsPress={() => move.to('notifications')}
      onNotificationBannerPress={notification => move.to('notificationDetails', {notification})}
      onDeviceConnectionPress={() => move.to('deviceConnection', {screen: 'connectDeviceList'})}
      onSettingsPress={() => move.to('settings')}
    />
  );
};
