/*
 * Lists the cleaning scenarios with their time, repeat days and a switch. A skeleton takes the
 * place of the whole list during the first load; later refreshes keep the list on screen and show
 * the spinner. Presses and toggles go out by scenario id, and the rows are drawn from data alone.
 */
import {mapLoopsToLocale} from '@/entities/device-schedule';
import type {TuyaTimer} from '@/shared/platform/tuya';
import {RefreshControl, Switch} from '@/shared/ui/atoms';
import {BlockList} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';
import {EmptyList} from '@/widgets/empty-list';
import {ScheduleSkeleton} from './schedule-skeleton';

type DeviceScheduleListProps = {
  data?: TuyaTimer[];
  /**
   * While this is true the list is not mounted, so there is nothing to pull for a refresh.
   */
  isInitialLoading?: boolean;
  /** Given when the scenarios could not be had. */
  onRetry?: () => void;
  isRefreshing?: boolean;
  onRefresh?: () => void;
  onSchedulePress?: (id: string) => void;
  /**
   * Gets the state asked for, while the switch's value still comes from the row's status: 0 is
   * off, 1 is on.
   */
  onScheduleToggle?: (id: string, isOn: boolean) => void;
};

/** When a vacuum cleans by itself. */
export const DeviceScheduleList = ({
  data,
  isInitialLoading = false,
  onRetry,
  isRefreshing = false,
  onRefresh,
  onSchedulePress,
  onScheduleToggle,
}: DeviceScheduleListProps) => (
  <PageTemplate backgroundVariant="additional">
    {isInitialLoading ? (
      <ScheduleSkeleton />
    ) : (
      <BlockList
        data={data}
        keyExtractor={({id}) => id}
        rowOf={({id, time, loops, status}) => ({
          title: time,
          subCaption: mapLoopsToLocale(loops),
          // Handlers are optional, so without one a press does nothing.
          onPress: () => onSchedulePress?.(id),
          endAndronment: (
            <Switch value={Boolean(status)} onValueChange={isOn => onScheduleToggle?.(id, isOn)} />
          ),
        })}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
        ListEmptyComponent={<EmptyList onRetry={onRetry} lines={['У вас пока что нет сценариев уборки']} />}
      />
    )}
  </PageTemplate>
);
