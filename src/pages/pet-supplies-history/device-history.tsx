/*
 * Shows past events as a list, the name of each as a title with its date beneath. `isLoading`
 * drives both the refresh control and the view for an empty list, while `onRetry` reaches only the
 * latter.
 */
import {RefreshControl} from '@/shared/ui/atoms';
import {BlockList} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';
import {EmptyList} from '@/widgets/empty-list';

type DeviceHistoryProps = {
  /**
   * Undefined goes to the list as it is. The ids serve as row keys, so they have to be unique.
   */
  history?: {id: string; name: string; date: string}[];
  isLoading: boolean;
  /** Given when the history could not be had. */
  onRetry?: () => void;
  onRefresh: () => void;
};

/** What the feeder has done. */
export const DeviceHistory = ({history, isLoading, onRetry, onRefresh}: DeviceHistoryProps) => (
  <PageTemplate backgroundVariant="additional">
    <BlockList
      data={history}
      keyExtractor={({id}) => id}
      rowOf={({name, date}) => ({title: name, subCaption: date})}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
      ListEmptyComponent={
        <EmptyList
          isLoading={isLoading}
          onRetry={onRetry}
          icon="IconHistoryEmptyList"
          lines={['У вас пока что\nнет истории']}
        />
      }
    />
  </PageTemplate>
);
