import {useBiometricProfile} from '@/entities/biometric-profile';
import {usePostWeightHistory, type Weighing} from '@/entities/weight-history';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useOneAtATime} from '@/shared/lib/handlers';
import {say, untilTouched} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';

const FAILED = 'Ошибка сохранения взвешивания. Попробуйте ещё раз.';

/** Keeps a weighing in the cloud, and goes back once the page below has read it. */
export const useSaveWeighing = (deviceId: string) => {
  const {back} = useMove();
  const {height} = useBiometricProfile();
  const {mutateAsync, isLoading} = usePostWeightHistory({onError: snackOnFailure(FAILED)});
  const save = useOneAtATime(async (weighing: Weighing | undefined, date: Date = new Date()) => {
    if (!weighing) return tellWhatLacks(height);
    // Whoever has left the page meanwhile stays where they are.
    await mutateAsync({...weighing, date: date.toISOString(), deviceId}, {onSuccess: back});
  });
  return {save, isLoading};
};

const tellWhatLacks = (height?: number) =>
  say(height ? FAILED : 'Чтобы сохранить взвешивание, укажите рост в профиле.', untilTouched)();
