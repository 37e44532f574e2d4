/**
 * How an area declares its routes. In its `routes.ts` it names them, with what each takes:
 *
 *     export type RoomSettingsRoutes = {roomSettingsHome: undefined; changeRoom: {roomId: string}; …};
 *
 * Its table gives each a screen, which gets those values as props; its pages move by the same names:
 *
 *     const routes: RouteTable<RoomSettingsRoutes> = {
 *       roomSettingsHome: {screen: RoomSettingsHomeScreen, header: 'Настройка комнат'},
 *       changeRoom: {screen: ChangeRoomScreen, header: 'Управление'},
 *       …
 *     };
 *     export const RoomSettingsNavigatorConnector = () => <RouteStack routes={routes} />;
 *
 *     const {to} = useMove<RoomSettingsRoutes>();
 *     to('changeRoom', {roomId});
 *
 * The compiler names what is missing or misspelt. What other areas open too stands in `shared/routes` instead; there
 * `Inside<SettingsRoutes>` is the type of a route that opens such a stack at a screen of the caller's choice. The stack of a
 * device is made by `deviceStack`, of `screens/gated-stack`.
 */
export {screenOptions, useDefaultStackScreenOptions} from './default-options';
export {CloseItem} from './header-items';
export {lazyScreen} from './lazy-screen';
export {type AnyRouteTable, type RouteRow, RouteStack, type RouteTable} from './route-stack';
export {useCloseItem} from './use-close-item';
export {useHeaderButton} from './use-header-button';
export {useHeaderTitle} from './use-header-title';
