import {getPlural} from '@/shared/lib/plural';
import {Divider} from '@/shared/ui/atoms';
import {TextItem} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';

export type AirCleanerResetFilterProps = {
  /** How many hours a new filter lasts. */
  resourceFilter: number;
  /** What is left of it, in percent. */
  filter: number;
};

export const AirCleanerResetFilter = ({resourceFilter, filter}: AirCleanerResetFilterProps) => {
  const hours = Math.round((resourceFilter / 100) * filter);
  return (
    <PageTemplate backgroundVariant="primary">
      <TextItem title={`Текущий ресурс фильтра - ${filter}%`} />
      <Divider />
      <TextItem title={`До замены фильтра - ${hours} ${getPlural(hours, 'час', 'часа', 'часов')}`} />
    </PageTemplate>
  );
};
