import {alert} from '@/shared/platform/alert';
import {Icon} from '@/shared/ui/atoms';
import {IconButton, TextItem} from '@/shared/ui/molecules';

type Props = {
  days: number;
  /** What happens when they are over. */
  purpose: string;
  /** Asked before they are counted anew. */
  question: string;
  onReset: () => void;
};

/** Days until the fountain wants some care. */
export const CounterItem = ({days, purpose, question, onReset}: Props) => {
  const ask = () =>
    alert(question, '', [
      {text: 'Сбросить', style: 'destructive', onPress: onReset},
      {text: 'Отмена', style: 'cancel'},
    ]);
  return (
    <TextItem
      variant="bold"
      iconBgColor="primary"
      startIcon={{name: 'IconReminder'}}
      title={`${days} дн`}
      subCaption={purpose}
      endAndronment={
        <IconButton
          aria-label={`Сбросить: ${purpose}`}
          icon={<Icon name="IconRefresh" svgProps={{width: 40}} />}
          onPress={ask}
        />
      }
    />
  );
};
