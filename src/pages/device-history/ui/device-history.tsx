import type {DeviceHistoryEntry} from '@/shared/api';
import {getddMMyyyyHHmm} from '@/shared/lib/dates';
import {RefreshControl} from '@/shared/ui/atoms';
import {BlockList} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';
import {EmptyList} from '@/widgets/empty-list';

export type DeviceHistoryProps = {
  /** Absent until the cloud has told it. */
  history?: DeviceHistoryEntry[];
  onEntryPress: (entry: DeviceHistoryEntry) => void;
  onLoadMore: () => void;
  onRefresh: () => void;
  isRefreshing: boolean;
  isLoading: boolean;
  /** Given when the history could not be had. */
  onRetry?: () => void;
  /** The first line is the heading. Nothing is said until it is known that there is no history. */
  emptyHistoryText?: string[];
};

export const DeviceHistory = ({
  history,
  onEntryPress,
  onLoadMore,
  onRefresh,
  isRefreshing,
  isLoading,
  onRetry,
  emptyHistoryText,
}: DeviceHistoryProps) => (
  <PageTemplate backgroundVariant="additional">
    <BlockList
      data={history}
      keyExtractor={({id}) => id}
      rowOf={entry => ({
        title: entry.name,
        subCaption: getddMMyyyyHHmm(new Date(entry.date)),
        withChevron: true,
        onPress: () => onEntryPress(entry),
      })}
      onEndReached={onLoadMore}
      refreshControl={<RefreshControl refreshing={isRefreshing || isLoading} onRefresh={onRefresh} />}
      ListEmptyComponent={
        <EmptyList
          isLoading={isLoading}
          onRetry={onRetry}
          icon="IconHistoryEmptyList"
          lines={emptyHistoryText}
        />
      }
    />
  </PageTemplate>
);
