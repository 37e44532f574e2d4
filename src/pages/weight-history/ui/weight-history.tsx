/*
 * Lists weighings in rows that open an entry, with pull to refresh and a call for more near the
 * end. The caller owns the history and the flags; the list only reports presses, pulls and
 * scrolling.
 */
import {memo} from 'react';
import {FlatList} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {WeightHistoryItem} from '@/entities/weight-history';
import {convert} from '@/shared/lib/antropometric-utils';
import {getddMMyyyyHHmm} from '@/shared/lib/dates';
import {fillWhenEmpty} from '@/shared/lib/fill-when-empty';
import {RefreshControl, Typography} from '@/shared/ui/atoms';
import {TextItem} from '@/shared/ui/molecules';
import {NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

export type WeightHistoryProps = {
  history: WeightHistoryItem[];
  /**
   * Turns the refresh spinner too, and keeps an empty list blank, so that "no history" is not
   * claimed too early.
   */
  isLoading: boolean;
  /** Given when the history could not be had. */
  onRetry?: () => void;
  isRefreshing: boolean;
  /** The same function each time: every row has it. */
  onEntryPress: (entry: WeightHistoryItem) => void;
  /**
   * Fires while the end is still 0.3 of the visible length away.
   */
  onEndReached: () => void;
  onRefetch: () => void;
};

export const WeightHistory = ({
  history,
  isLoading,
  onRetry,
  isRefreshing,
  onEntryPress,
  onEndReached,
  onRefetch,
}: WeightHistoryProps) => {
  // Added to the lower padding so that the last row can be scrolled clear of the system's bar: an
  // inset of 34 gives 46.
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate backgroundVariant="additional">
      <FlatList
        data={history}
        keyExtractor={({id}) => id}
        renderItem={({item}) => <Entry entry={item} onPress={onEntryPress} />}
        ListEmptyComponent={isLoading ? null : onRetry ? <NotLoaded onRetry={onRetry} /> : <NoHistory />}
        refreshControl={<RefreshControl refreshing={isRefreshing || isLoading} onRefresh={onRefetch} />}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.3}
        contentContainerStyle={{...fillWhenEmpty(history), padding: 12, paddingBottom: 12 + bottom}}
      />
    </PageTemplate>
  );
};

type EntryProps = {entry: WeightHistoryItem; onPress: (entry: WeightHistoryItem) => void};

/**
 * Skips rendering while entry and onPress are the same objects, which spares the old rows when
 * more are added.
 */
const Entry = memo(({entry, onPress}: EntryProps) => (
  <TextItem
    isBlock
    withChevron
    title={`${convert.gramsToKilograms(entry.weight)} кг`}
    subCaption={getddMMyyyyHHmm(entry.date)}
    onPress={() => onPress(entry)}
    sx={{mb: 2}}
  />
));

/**
 * Seen only when loading is over and no retry was given.
 */
const NoHistory = () => (
  <Typography variant="h1" color={useTheme().palette.text.disable}>
    {'У вас пока что\nнет истории'}
  </Typography>
);
