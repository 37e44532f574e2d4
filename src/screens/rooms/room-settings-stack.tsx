import {useRooms} from '@/entities/room';
import {RoomCreateSuccess} from '@/pages/room-create-success';
import {RoomSettings} from '@/pages/room-settings';
import {RoomUpdateSuccess} from '@/pages/room-update-success';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {RouteStack, type RouteTable} from '@/shared/ui/stack';
import {ChangeRoomScreen} from './change-room-screen';
import {RoomCreateConnector} from './room-create-connector';
import {useRoomMove} from './use-room-move';

export const RoomSettingsNavigatorConnector = () => <RouteStack routes={routes} />;

const RoomSettingsHomeScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'roomSettings'});
  const {to} = useRoomMove();
  const {rooms, isLoading, refetch} = useRooms();
  return (
    <RoomSettings
      {...useRefreshing(refetch)}
      rooms={rooms}
      isRoomsLoading={isLoading}
      onAddRoomPress={() => to('roomCreate')}
      onRoomPress={roomId => to('changeRoom', {roomId})}
    />
  );
};

const RoomCreateScreen = () => {
  const {to} = useRoomMove();
  return <RoomCreateConnector type="SETTINGS" onSuccess={() => to('roomAddSuccess')} />;
};

const RoomCreateSuccessScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'roomCreateSuccess'});
  return <RoomCreateSuccess onDone={useRoomMove().toTop} />;
};

const RoomUpdateSuccessScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'roomSettingsRenameSuccess'});
  return <RoomUpdateSuccess onDone={useRoomMove().toTop} />;
};

const routes: RouteTable = {
  roomSettingsHome: {screen: RoomSettingsHomeScreen, header: 'Настройка комнат'},
  changeRoom: {screen: ChangeRoomScreen, header: 'Управление'},
  roomCreate: {screen: RoomCreateScreen, header: 'Новая комната'},
  roomRenameSuccess: {screen: RoomUpdateSuccessScreen, header: false},
  roomAddSuccess: {screen: RoomCreateSuccessScreen, header: false},
};
