import {resultPage} from '@/shared/ui/templates';

type Props = {currentWeight: number | string; onDone: () => void; onCancel: () => void};

/** For callers of their own: in the app a weighing ends on the page on which it began. */
export const WeightMeasurementSuccess = ({currentWeight, ...callbacks}: Props) => (
  <Page {...callbacks} title={`Взвешивание завершено\nТекущий вес ${currentWeight} кг`} />
);

const Page = resultPage({
  iconName: 'IconCheck',
  subtitle: 'Осталось сделать несколько настроек',
  buttons: {onDone: 'Готово', onCancel: 'Не сохранять данные'},
});
