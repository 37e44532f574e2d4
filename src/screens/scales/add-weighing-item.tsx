/*
 * A header button with two outcomes. With a filled profile a press opens the form for a new
 * weighing; otherwise an alert explains what the profile is for and offers to fill it in.
 */
import {useBiometricProfile} from '@/entities/biometric-profile';
import {alert} from '@/shared/platform/alert';
import {useMove} from '@/shared/routes';
import {Icon} from '@/shared/ui/atoms';
import {HeaderItem} from '@/shared/ui/molecules';
import type {ScalesRoutes} from './routes';

/** Leads to a weighing of the user's own, or first to the profile by which it is judged. */
export const AddWeighingItem = () => {
  const {isBioProfileFilled} = useBiometricProfile();
  const {to} = useMove<ScalesRoutes>();
  // Only the first button moves anywhere. Cancelling closes the alert and leaves the person where
  // they were.
  const askForProfile = () =>
    alert(
      'Для отображения данных заполните профиль',
      'После этого мы сможем отображать информацию об индексе массы тела при каждом взвешивании',
      [
        {text: 'Заполнить', onPress: () => to('weightProfile')},
        {text: 'Отмена', style: 'cancel'},
      ],
    );
  // The item holds just an icon, so the label is what a screen reader has to announce. The profile
  // is checked at the press with the value of the latest render.
  return (
    <HeaderItem
      aria-label="Новая запись"
      style={{marginRight: 20}}
      onPress={() => (isBioProfileFilled ? to('weightHistoryCreate') : askForProfile())}
    >
      <Icon name="IconPenOff" size={24} />
    </HeaderItem>
  );
};
