import {DeviceModel} from '@/entities/device';
import {pushService, unregister} from '@/entities/notifications';
import {resetAuthorization, resetTokensFromKeychain, resetWiFiStore} from '@/entities/session';
import {TuyaSDK} from '@/entities/tuya';
import {queryClient} from '@/shared/api/query';
import {resetSessionDomainStores} from '@/shared/lib/store';

/** Forgets the user on this phone. The cloud is not told: who signs out sends the logout first. */
export const clearSessionData = () => {
  unregister();
  pushService.cancelAllNotifications().catch(() => undefined); // those that stay show once
  pushService.clearShownNotifications().catch(() => undefined); // nothing has come yet
  // By name, since they keep secrets: a store that nobody has used yet hears of no end.
  DeviceModel.resetDevices();
  resetWiFiStore();
  resetSessionDomainStores();
  resetTokensFromKeychain().catch(() => undefined); // nothing kept, nothing to delete
  resetAuthorization();
  queryClient.clear();
  TuyaSDK.user.logout().catch(() => undefined); // nobody had signed in there
};
