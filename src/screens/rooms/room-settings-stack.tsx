/*
 * The room settings as a stack of their own. The home screen lists the rooms and leads to creating
 * one or changing one. A successful creation or rename opens a success page, and that page's
 * `onDone` returns to the top of the stack; a deletion goes to the home screen without one.
 */
import {useRooms} from '@/entities/room';
import {RoomCreateSuccess} from '@/pages/room-create-success';
import {RoomSettings} from '@/pages/room-settings';
import {RoomUpdateSuccess} from '@/pages/room-update-success';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';
import {RouteStack, type RouteTable} from '@/shared/ui/stack';
import {ChangeRoomScreen} from './change-room-screen';
import {RoomCreateConnector} from './room-create-connector';
import type {RoomSettingsRoutes} from './routes';

/**
 * `routes` is declared at the end, after the screens it names. That works because it is read at
 * render, not while the module loads.
 */
export const RoomSettingsNavigatorConnector = () => <RouteStack routes={routes} />;

const RoomSettingsHomeScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'roomSettings'});
  const {to} = useMove<RoomSettingsRoutes>();
  // One hook serves the whole page: `refetch` drives the refresh by hand, `onRetry` the repeat
  // after a failure.
  const {rooms, isLoading, onRetry, refetch} = useRooms();
  return (
    <RoomSettings
      {...useRefreshing(refetch)}
      rooms={rooms}
      isRoomsLoading={isLoading}
      onRetry={onRetry}
      onAddRoomPress={() => to('roomCreate')}
      onRoomPress={roomId => to('changeRoom', {roomId})}
    />
  );
};

/**
 * Gives the shared creation form its way on within this stack. It tracks no view itself, since
 * `RoomCreateConnector` does so and picks the `settings` class by `type`; a second call here would
 * count the view twice.
 */
const RoomCreateScreen = () => {
  const {to} = useMove<RoomSettingsRoutes>();
  return <RoomCreateConnector type="SETTINGS" onSuccess={() => to('roomAddSuccess')} />;
};

/**
 * `toTop` is used instead of a step back, so that finishing doesn't depend on how many screens lie
 * below.
 */
const RoomCreateSuccessScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'roomCreateSuccess'});
  return <RoomCreateSuccess onDone={useMove().toTop} />;
};

const RoomUpdateSuccessScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'roomSettingsRenameSuccess'});
  return <RoomUpdateSuccess onDone={useMove().toTop} />;
};

/**
 * The success pages have no header, so the way on is left to the page. `ChangeRoomScreen` takes
 * its `roomId` from the parameters of the route, which `onRoomPress` fills in.
 */
const routes: RouteTable<RoomSettingsRoutes> = {
  roomSettingsHome: {screen: RoomSettingsHomeScreen, header: 'Настройка комнат'},
  changeRoom: {screen: ChangeRoomScreen, header: 'Управление'},
  roomCreate: {screen: RoomCreateScreen, header: 'Новая комната'},
  roomRenameSuccess: {screen: RoomUpdateSuccessScreen, header: false},
  roomAddSuccess: {screen: RoomCreateSuccessScreen, header: false},
};
