export {say} from './say';
export {
  $defaultOptions,
  $notifications,
  cancelSnack,
  interaction,
  type Notification,
  Snack,
  type SnackOptions,
  type SnackType,
  setDefaultOffset,
  shiftSnack,
  tellOnce,
  tellToTryLater,
  tryAgain,
  untilTouched,
} from './snack';
