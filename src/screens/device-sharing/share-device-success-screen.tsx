/*
 * Hands a finished sharing link to the platform, to be shared or copied, and tells the user when
 * it was copied or when the attempt failed.
 */
import {ShareSuccess} from '@/pages/share-success';
import {Snack, tellToTryLater} from '@/shared/lib/snack';
import {share} from '@/shared/platform/share';
import type {SettingsRoutes} from '@/shared/routes';

export const ShareDeviceSuccessScreen = ({shareUrl}: SettingsRoutes['shareDeviceSuccess']) => (
  <ShareSuccess
    onShare={() => share.text(shareUrl).then(how => how === 'copied' && tellCopied(), tellToTryLater)}
    onCopy={() => share.copy(shareUrl).then(tellCopied, tellToTryLater)}
  />
);

/**
 * Also follows the share button, when sharing resolves to 'copied'; its other successful outcomes
 * show nothing.
 */
const tellCopied = () => Snack.info({message: 'Ссылка скопирована'});
