import {RefreshControl} from '@/shared/ui/atoms';
import {BlockList} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';
import {EmptyList} from '@/widgets/empty-list';

export type DeviceHistoryProps = {
  /** Absent until the feeder has told it. */
  history?: {id: string; name: string; date: string}[];
  isLoading: boolean;
  onRefresh: () => void;
};

/** What the feeder has done. */
export const DeviceHistory = ({history, isLoading, onRefresh}: DeviceHistoryProps) => (
  <PageTemplate backgroundVariant="additional">
    <BlockList
      data={history}
      keyExtractor={({id}) => id}
      rowOf={({name, date}) => ({title: name, subCaption: date})}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
      ListEmptyComponent={<EmptyList isLoading={isLoading} onRetry={history ? undefined : onRefresh} />}
    />
  </PageTemplate>
);
