export {useAndroidBackButtonHandle} from './use-android-back-button-handle';
export {useHeaderHeight} from './use-header-height';
export {useWhenOnTop} from './use-when-on-top';
