/*
 * The weighing is looked up by id, not requested here. Correction and deletion are separate
 * requests that both finish with `leave`, back to the history. A failure is told in a snack and
 * doesn't call `leave`, so another try is possible while the weighing is there.
 */
import {useDeleteWeightHistory, usePutWeightHistory, useWeightHistoryItem} from '@/entities/weight-history';
import {WeightHistoryUpdate} from '@/pages/weight-history-update';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {useLeaveWhenGone} from '@/shared/lib/navigation';
import {alert} from '@/shared/platform/alert';
import {useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';
import type {ScalesRoutes} from './routes';

type Props = {measureId: string};

/** Corrects a weighing or deletes it. One that is not there, or no longer, leads to the list. */
export const WeightHistoryUpdateScreen = ({measureId: infoId}: Props) => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleMeasureExistedUnit'});
  const {to} = useMove<ScalesRoutes>();
  const weightItem = useWeightHistoryItem(infoId);
  const correction = usePutWeightHistory({
    onError: snackOnFailure('Ошибка изменения записи. Попробуйте ещё раз.'),
  });
  const deletion = useDeleteWeightHistory({
    // Only a deletion is confirmed with an alert; a successful correction just returns to the
    // list.
    onSuccess: () => alert('Готово', 'Запись удалена', [{text: 'Ок'}]),
    onError: snackOnFailure('Ошибка удаления записи. Попробуйте ещё раз.'),
  });
  const setSubmitButton = useHeaderButton();
  // One flag for both requests, so the page is busy during either and a deletion can't be mistaken
  // for idle while a correction has ended.
  const isLoading = correction.isLoading || deletion.isLoading;
  const leave = () => to('weightHistory');

  // A deleted weighing may vanish before its request has ended. Waiting for `isLoading` leaves
  // that case to the `leave` given to `send`. The hook has to stand above the early return, as
  // React needs the same hooks in each render.
  useLeaveWhenGone(!weightItem && !isLoading, leave);

  // Nothing is drawn without a weighing: the page needs one, and the hook above takes care of
  // leaving.
  if (!weightItem) return null;
  return (
    <WeightHistoryUpdate
      weightItem={weightItem}
      isLoading={isLoading}
      onUpdate={weight => correction.send({infoId, weight}, leave)}
      onDelete={() =>
        askToDelete('Удалить запись?', 'Восстановить удаленную запись невозможно', () =>
          deletion.send({infoId}, leave),
        )
      }
      setSubmitButton={setSubmitButton}
    />
  );
};
