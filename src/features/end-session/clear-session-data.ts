import {resetAuthorization, resetTokensFromKeychain} from '@/entities/session';
import {queryClient} from '@/shared/lib/query';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {notifications} from '@/shared/platform/notifications';

/** Forgets the user on this phone. The cloud is not told: who signs out sends the logout first. */
export const clearSessionData = () => {
  notifications.deleteToken().catch(() => undefined); // without a network the old token stays until the next sign-in
  resetSessionDomainStores();
  resetTokensFromKeychain().catch(() => undefined); // nothing kept, nothing to delete
  resetAuthorization();
  queryClient.clear();
};
