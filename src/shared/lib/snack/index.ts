export {say} from './say';
export {
  $notifications,
  cancelSnack,
  interaction,
  type Notification,
  Snack,
  type SnackOptions,
  type SnackType,
  shiftSnack,
  tellToTryLater,
} from './snack';
