export {useAndroidBackButtonHandle} from './use-android-back-button-handle';
export {useHeaderHeight} from './use-header-height';
export {useIsOnTop} from './use-is-on-top';
export {useLeaveWhenGone} from './use-leave-when-gone';
export {useWhenOnTop} from './use-when-on-top';
