/**
 * The routes of the room settings; `changeRoom` alone needs a parameter, the id of the room to
 * change.
 */
export type RoomSettingsRoutes = {
  roomSettingsHome: undefined;
  changeRoom: {roomId: string};
  roomCreate: undefined;
  roomRenameSuccess: undefined;
  roomAddSuccess: undefined;
};
