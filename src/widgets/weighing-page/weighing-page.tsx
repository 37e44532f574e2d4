import type {ScalesStatus} from '@/shared/ble/gatt';
import {Spinner} from '@/shared/ui/atoms';
import type {ButtonProps} from '@/shared/ui/molecules';
import {resultPage} from '@/shared/ui/templates';

export type WeighingPageProps = {
  status: ScalesStatus;
  /** Kilograms, as they are to read. */
  weight: number;
  /** What stands under the spinner while the scale measures. */
  progress: {title: string; subtitle?: string};
  /** Undefined while the result is being saved: it would be kept all the same. */
  onCancel: (() => void) | undefined;
  onDone: () => void;
  onRetry: () => void;
};

/** A person on a body scale, from the first step to the result. */
export const WeighingPage = ({status, weight, progress, ...callbacks}: WeighingPageProps) => {
  switch (status) {
    case 'IN_PROGRESS':
      return <InProgress {...progress} {...callbacks} />;
    case 'SUCCESS':
      return <Success {...callbacks} title={`Взвешивание завершено\nТекущий вес ${weight} кг`} />;
    case 'ERROR':
      return <WeighingFailed {...callbacks} />;
    default:
      return <Ready {...callbacks} />;
  }
};

const cancelButton: ButtonProps = {
  variant: 'text',
  color: 'additional',
  children: 'Отменить измерение веса',
};

const Ready = resultPage({
  iconName: 'IconIllustrationTimer',
  iconProps: {color: 'accent'},
  isOuterTitle: true,
  title: 'Всё готово\nк измерению веса',
  subtitle: 'Встаньте на весы и дождитесь окончания взвешивания',
  buttons: {onCancel: cancelButton},
});

const InProgress = resultPage({
  iconNode: <Spinner size="extraLarge" />,
  isOuterTitle: true,
  buttons: {onCancel: cancelButton},
});

const Success = resultPage({
  iconName: 'IconCheck',
  subtitle: 'Данные о взвешивании добавятся в статистику в скором времени',
  buttons: {onDone: 'Готово', onCancel: 'Не сохранять данные'},
});

export const WeighingFailed = resultPage({
  iconName: 'IconInformationAttentionTriangleRound',
  title: 'Взвешивание не удалось',
  subtitle: 'Проверьте свою позицию на весах и повторите попытку',
  buttons: {onRetry: 'Повторить', onCancel: 'Отменить'},
});
