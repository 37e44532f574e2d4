/*
 * Sends a request to support, with the email of the profile filled in. The outcome chooses the
 * next page, success or failure. Pictures come from pickImages and travel with the texts in a
 * single request.
 */
import {useGetProfile} from '@/entities/profile';
import {Support, type SupportRequest} from '@/pages/support';
import {supportApi} from '@/shared/api';
import {mutationHook} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {say, untilTouched} from '@/shared/lib/snack';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';
import {pickImages} from './pick-images';

export const SupportScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'supportRequest'});
  const {to} = useMove<SettingsRoutes>();
  // Cached data does not count as fetched after mount, so the form waits for a fresh answer. A
  // failed fetch ends the waiting too, and the email is then the cached one or empty.
  const {data, isFetchedAfterMount} = useGetProfile({
    onError: snackOnFailure('Ошибка получения профиля. Попробуйте ещё раз.'),
  });
  const whenOnTop = useWhenOnTop();
  // The answer may come after the user has left the form. The failure page opens just while the
  // form is on top; otherwise a snack tells of it.
  const {send, isLoading} = usePostSupport({onError: () => whenOnTop(() => to('supportFail'), tellNotSent)});
  return (
    <Support
      email={data?.data.email ?? ''}
      isLoading={!isFetchedAfterMount}
      isSubmittingData={isLoading}
      onSubmit={request => send(request, () => to('supportSuccess'))}
      pickImages={pickImages}
      setSubmitButton={useHeaderButton()}
    />
  );
};

const tellNotSent = say('Не удалось отправить обращение', untilTouched);

const usePostSupport = mutationHook({
  // An attachment keeps its uri and name, and its mime goes out as type; other fields of the
  // picture are dropped.
  mutationFn: ({attachments, ...texts}: SupportRequest) =>
    supportApi.postV1Feedback({
      ...texts,
      attachments: attachments.map(({uri, name, mime}) => ({uri, name, type: mime})),
    }),
  meta: {isPressed: false}, // a page of its own tells of a failure
});
