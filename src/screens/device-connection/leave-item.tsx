import {alert} from '@/shared/platform/alert';
import {CloseItem} from '@/shared/ui/stack';
import {useAddingMove} from './use-adding-move';

/** The cross that gives up adding the device, once the user has said so. */
export const LeaveItem = ({to}: {to: 'connectDeviceList' | 'main'}) => {
  const move = useAddingMove();
  const ask = () =>
    alert('Устройство не добавлено', 'Новое устройство придется добавлять с самого начала.', [
      {text: 'Выйти', style: 'destructive', onPress: () => move.to(to)},
      {text: 'Продолжить'},
    ]);
  return <CloseItem onPress={ask} />;
};
