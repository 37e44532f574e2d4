import {useRef} from 'react';
import {useBiometricProfile} from '@/entities/biometric-profile';
import {usePostMeasurement, usePostWeightHistory, type Weighing} from '@/entities/weight-history';
import {apiErrorGuard} from '@/shared/api';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {say, untilTouched} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';

const FAILED = 'Ошибка сохранения взвешивания. Попробуйте ещё раз.';

/** Keeps what a scale has measured. */
export const useSaveMeasurement = (deviceId: string) =>
  useSave(deviceId, usePostMeasurement({onError: snackOnFailure(FAILED)}));

/** Keeps a weighing that was typed. Its failure can be read while the person types on. */
export const useSaveTypedWeighing = (deviceId: string) =>
  useSave(deviceId, usePostWeightHistory({onError: apiErrorGuard(refusals)}));

const tell = say(FAILED);
const refusals = {400: tell, 403: tell, 404: tell, 422: tell};

/** Goes back once the page below has read the new weighing. */
const useSave = (deviceId: string, {send, isLoading}: ReturnType<typeof usePostWeightHistory>) => {
  const {back} = useMove();
  const {height} = useBiometricProfile();
  const pressedAt = useRef<Date>(null);
  const save = (weighing: Weighing | undefined, date?: Date) => {
    if (!weighing) return tellWhatLacks(height);
    pressedAt.current ??= new Date(); // a second try saves the same weighing
    return send({...weighing, date: (date ?? pressedAt.current).toISOString(), deviceId}, back);
  };
  return {save, isLoading};
};

const tellWhatLacks = (height?: number) =>
  say(height ? FAILED : 'Чтобы сохранить взвешивание, укажите рост в профиле.', untilTouched)();
