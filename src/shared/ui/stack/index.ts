export {screenOptions, useDefaultStackScreenOptions} from './default-options';
export {CloseItem} from './header-items';
export {type RouteRow, RouteStack, type RouteTable} from './route-stack';
export {useHeaderButton} from './use-header-button';
