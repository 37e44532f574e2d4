/*
 * Loads the profile, lets the user change or delete it, and connects these three requests to one
 * page. Loading and deleting both count as `isFormLoading`, while saving has a flag of its own. A
 * saved change leads to the success screen, and each failed request has its own snack text.
 * Deletion is sent only from the confirmation dialog.
 */
import {useUnit} from 'effector-react';
import {
  mapApiProfileResponse,
  resetProfile,
  useDeleteProfile,
  useGetProfile,
  usePutProfile,
} from '@/entities/profile';
import {$tokenStore} from '@/entities/session';
import {useSignOut} from '@/features/end-session';
import {AccountUpdate} from '@/pages/account-update';
import {useWait} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {alert} from '@/shared/platform/alert';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';

export const AccountUpdateScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'profile'});
  const move = useMove<SettingsRoutes>();
  const signOut = useSignOut();
  const {accessToken} = useUnit($tokenStore);
  // The query is enabled only while the session has an access token, so no profile is asked for on
  // behalf of nobody.
  const profile = useGetProfile({
    enabled: Boolean(accessToken),
    onError: snackOnFailure('Ошибка получения профиля. Попробуйте ещё раз.'),
    meta: {isPressed: true},
  });
  const {isLoading, onRetry} = useWait(profile);
  const update = usePutProfile({
    onError: snackOnFailure('Ошибка изменения профиля. Попробуйте ещё раз.'),
  });
  const deletion = useDeleteProfile({
    // This hangs on the answer and not on the button, so the session ends only after the deletion
    // has succeeded; a failure shows the snack and signs nobody out. The alert comes last and is
    // not part of this screen's markup, so it does not depend on the screen still being drawn.
    onSuccess: () => {
      resetProfile();
      signOut();
      tellDeleted();
    },
    onError: snackOnFailure('Ошибка удаления профиля. Попробуйте ещё раз.'),
  });
  return (
    <AccountUpdate
      userData={profile.data && mapApiProfileResponse(profile.data.data)}
      isFormLoading={isLoading || deletion.isLoading}
      onRetry={onRetry}
      isDataSending={update.isLoading}
      hasFailed={update.isError}
      onSubmit={change => update.send(change, () => move.to('accountUpdateSuccess'))}
      onDeleteProfile={() => confirmDeletion(() => void deletion.send())}
      setSubmitButton={useHeaderButton()}
    />
  );
};

const confirmDeletion = (deleteProfile: () => void) =>
  askToDelete(
    'Вы действительно хотите удалить аккаунт?',
    'Все настройки, устройства и данные будут удалены. Вам будет необходимо зарегистрироваться снова для входа в приложение',
    deleteProfile,
  );

const tellDeleted = () => alert('Готово', 'Аккаунт удалится через 6 месяцев без активности', [{text: 'OK'}]);
