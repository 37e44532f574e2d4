import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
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
  const [chosenRoomId, chooseRoom] = useState<string | null>(null);
  const {fetchTuyaDevice} = useTuyaDevicesGetDetails();
  const view = viewOf({devices, rooms, chosenRoomId});

  // Nobody listened to the appliances while another screen was on top.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another room, or other rooms, are a reason to look again
  useFocusEffect(useCallback(() => void fetchTuyaDevice(), [view.activeRoomId, rooms]));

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
