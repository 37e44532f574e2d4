import {mutationHook} from '@/shared/api/query';

type Passwords = {currentPassword: string; newPassword: string};

/** Fails as long as the cloud has no operation for it. This function is the one place to put it in. */
const changePassword = async (_passwords: Passwords): Promise<void> => {
  throw new Error('The cloud offers no change of password');
};

export const useChangePassword = mutationHook({mutationFn: changePassword});
