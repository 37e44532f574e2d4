/*
 * Binds `useMove` to the routes of the room settings, so callers needn't name the type.
 */
import {useMove} from '@/shared/routes';

/**
 * Lists the same routes as the type of this name in `./routes`; a change to one has to be made in
 * the other.
 */
type RoomSettingsRoutes = {
  roomSettingsHome: undefined;
  changeRoom: {roomId: string};
  roomCreate: undefined;
  roomRenameSuccess: undefined;
  roomAddSuccess: undefined;
};

/**
 * Only the types are narrowed: at run time this is `useMove` itself.
 */
export const useRoomMove = useMove<RoomSettingsRoutes>;
