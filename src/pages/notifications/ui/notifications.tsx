/*
 * Renders the notifications as a virtualised list with pull to refresh, loading of further pages,
 * swipe to delete and an invitation to switch notifications on. All data and flags belong to the
 * parent, and the page only reports what the user does. Handlers are wrapped once in Notifications
 * and handed to memoised rows, so a change of one flag need not draw every row again. Date
 * formatting happens in the row, just before the item is shown.
 */
import {memo} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {NotificationItem} from '@/entities/notifications';
import type {NotificationRecord} from '@/shared/api';
import {getReadableDate} from '@/shared/lib/dates';
import {fadeRows} from '@/shared/lib/fade-rows';
import {fillWhenEmpty} from '@/shared/lib/fill-when-empty';
import {useHandler} from '@/shared/lib/handlers';
import {getInsets} from '@/shared/lib/insets';
import {Box, FadeTransition, RefreshControl, ShieldOfRows, Spinner, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {SwipeForDelete} from '@/shared/ui/organisms/swipe-for-delete';
import {PageTemplate} from '@/shared/ui/templates';
import {EmptyList} from '@/widgets/empty-list';

export type NotificationsProps = {
  notifications: NotificationRecord[];
  /** Given when the cloud could not be asked for them. */
  onRetry?: () => void;
  /** Nobody knows yet whether there are any. */
  isLoading: boolean;
  /**
   * Shares one indicator with isLoading: either of them makes the refresh control spin.
   */
  isRefreshing: boolean;
  /**
   * Adds a spinner under the last row, apart from the refresh control at the top.
   */
  isFetchingMore: boolean;
  /** Whether notifications reach the phone. */
  isNotificationsEnabled: boolean;
  /**
   * Gets the whole record, while onDelete gets only the id.
   */
  onNotificationPress: (notification: NotificationRecord) => void;
  onSettingsPress: () => void;
  onLoadMore: () => void;
  /**
   * The row leaves the list only when the parent passes notifications without it, as nothing is
   * removed here.
   */
  onDelete: (id: string) => void;
  onRefresh: () => void;
};

/** As many rows as fill a screen. */
const BATCH = 9;

export const Notifications = ({
  notifications,
  onRetry,
  isLoading,
  isRefreshing,
  isFetchingMore,
  isNotificationsEnabled,
  onNotificationPress,
  onSettingsPress,
  onLoadMore,
  onDelete,
  onRefresh,
}: NotificationsProps) => {
  // Added to the list's bottom padding, so with an inset of 34 the last row ends 16 + 34 = 50
  // above the edge.
  const {bottom} = useSafeAreaInsets();
  // Row and SwitchOn are memoised and compare their props by identity. A function created anew on
  // each render would defeat that, so they receive the wrapped handlers and not inline ones.
  const open = useHandler(onNotificationPress);
  const openSettings = useHandler(onSettingsPress);
  // The parent is told first and fadeRows follows in the same call, without waiting for any result
  // of the deletion.
  const remove = useHandler((id: string) => {
    onDelete(id);
    fadeRows();
  });
  return (
    <PageTemplate backgroundVariant="additional">
      <FlatList
        data={notifications}
        keyExtractor={({id}) => id}
        renderItem={({item}) => <Row notification={item} onPress={open} onDelete={remove} />}
        // Each step goes over all rows that are kept: two screens on either side, and few new ones at a time.
        windowSize={5}
        initialNumToRender={BATCH}
        maxToRenderPerBatch={5}
        onEndReached={onLoadMore}
        refreshControl={<RefreshControl refreshing={isRefreshing || isLoading} onRefresh={onRefresh} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<SwitchOn isNeeded={!isNotificationsEnabled} onPress={openSettings} />}
        ListEmptyComponent={
          <EmptyList
            isLoading={isLoading}
            onRetry={onRetry}
            icon="IconNotificationEmpty"
            lines={['Уведомлений\nпока нет']}
          />
        }
        ListFooterComponent={isFetchingMore ? <More /> : null}
        contentContainerStyle={[styles.list, fillWhenEmpty(notifications), {paddingBottom: 16 + bottom}]}
      />
      <ShieldOfRows />
    </PageTemplate>
  );
};

/**
 * Both handlers take the notification or its id as an argument, so one pair serves all rows. The
 * closures for a single item are made inside Row, behind memo.
 */
type RowProps = {
  notification: NotificationRecord;
  onPress: (notification: NotificationRecord) => void;
  onDelete: (id: string) => void;
};

/**
 * Renders again only when the record or a handler is a different object, so a changed notification
 * must arrive as a new record and not as the old one altered in place.
 */
const Row = memo(({notification, onPress, onDelete}: RowProps) => {
  // Takes the raw createDate out of what is spread into NotificationItem, which gets a readable
  // date instead. Without a createDate nothing is parsed, which avoids an invalid Date.
  const {createDate, ...item} = notification;
  return (
    <SwipeForDelete title={item.title} onDelete={() => onDelete(item.id)}>
      <NotificationItem
        {...item}
        date={createDate && getReadableDate(new Date(createDate))}
        onPress={() => onPress(notification)}
      />
    </SwipeForDelete>
  );
});

const Gap = () => <Box height={8} />;

const More = () => (
  <Box pt={16} alignItems="center">
    <Spinner />
  </Box>
);

/**
 * Its margin sits inside the transition, so the gap below the invitation belongs to the fading
 * content and not to the list.
 */
const SwitchOn = memo(({isNeeded, onPress}: {isNeeded: boolean; onPress: () => void}) => (
  <FadeTransition condition={isNeeded} unmountWhenFade>
    <Box minHeight={66} mb={16} flexDirection="row" alignItems="center">
      <Box flex={1} mr={12}>
        <Typography variant="title1">Включите уведомления</Typography>
        <Typography variant="text2">Включите их в настройках приложения</Typography>
      </Box>
      <Button size="small" color="tertiary" hitSlop={getInsets(12)} onPress={onPress}>
        Настройки
      </Button>
    </Box>
  </FadeTransition>
));

const styles = StyleSheet.create({list: {paddingHorizontal: 12, paddingTop: 16}});
