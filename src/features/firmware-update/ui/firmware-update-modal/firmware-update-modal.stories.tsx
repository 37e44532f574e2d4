/*
 * Lets the modal be tried without a cloud: the button opens it at SUCCESS, whose button leads to
 * FAILED, and from there one goes to LOADING, which has no way out, or closes it.
 */
import {useState} from 'react';
import {Button} from '@/shared/ui/molecules';
import type {FirmwareUpdateStatus} from '../../status';
import {FirmwareUpdateModal} from './firmware-update-modal';

export default {title: 'features/ui/FirmwareUpdateModal', component: FirmwareUpdateModal};

export const FirmwareUpdateModalStory = () => {
  const [status, setStatus] = useState<FirmwareUpdateStatus>('NOT_REQUESTED');
  return (
    <>
      <Button onPress={() => setStatus('SUCCESS')}>Показать</Button>
      <FirmwareUpdateModal
        status={status}
        percent={42}
        onSuccess={() => setStatus('FAILED')}
        onRetry={() => setStatus('LOADING')}
        onDismiss={() => setStatus('NOT_REQUESTED')}
      />
    </>
  );
};
