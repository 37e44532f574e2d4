/*
 * Ends a support request with a page for success or failure. Success leads to the main screen,
 * while failure also offers the way back to the form.
 */
import {useCallback} from 'react';
import {SupportFail} from '@/pages/support-fail';
import {SupportSuccess} from '@/pages/support-success';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useAndroidBackButtonHandle} from '@/shared/lib/navigation';
import {useMove} from '@/shared/routes';

export const SupportSuccessScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'supportRequestSent'});
  const {to} = useMove();
  // Not back to the form: it would send the same once more.
  const leave = useCallback(() => {
    to('main');
    // Tells Android that the press is handled, which keeps the default step back from following.
    return true;
  }, [to]);
  useAndroidBackButtonHandle(leave);
  return <SupportSuccess onPressDone={leave} />;
};

export const SupportFailScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'supportRequestFailed'});
  const {to, back} = useMove();
  return <SupportFail onPressTryAgain={back} onPressDone={() => to('main')} />;
};
