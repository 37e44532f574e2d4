/*
 * Builds a device's settings menu out of availability flags and handlers. Each optional row is
 * written as flag && row, so a false flag leaves false in its place in the array and the order of
 * the others is kept. The documentation row and the remove button depend on no flag. The only
 * state is the time of day shown in the synchronization row, which a timer keeps current while
 * that row is available.
 */
import {useEffect, useState} from 'react';
import {EDateFormat, formatDate} from '@/shared/lib/dates';
import {Button} from '@/shared/ui/molecules';
import {Menu} from '@/widgets/menu';

export type DeviceSettingsProps = {
  /**
   * Shown under the rename row, so it is not seen when renaming is unavailable.
   */
  deviceName: string;
  /**
   * Puts the remove button into its loading state; the rows stay as they are.
   */
  isRemoving?: boolean;
  isRenameAvailable: boolean;
  isPlacingAvailable: boolean;
  isScheduleAvailable: boolean;
  isStartTimerAvailable: boolean;
  isStopTimerAvailable: boolean;
  isResetFilterAvailable: boolean;
  isLightingAvailable: boolean;
  isHistoryAvailable: boolean;
  isSoftwareUpdateAvailable: boolean;
  /**
   * Besides showing the row, this starts the clock that feeds its description.
   */
  isTimeSynchronizationAvailable: boolean;
  onDeviceNamePress: () => void;
  onPlacingManagmentPress: () => void;
  onDeviceSchedulePress: () => void;
  onDeviceStartTimerPress: () => void;
  onDeviceStopTimerPress: () => void;
  onDeviceResetFilterPress: () => void;
  onLightingManagmentPress: () => void;
  onHistoryPress: () => void;
  onDocumentationPress: () => void;
  onSoftwareUpdatePress: () => void;
  onSyncTimePress: () => void;
  /**
   * Called straight from the button; asking the user to confirm is left to the caller.
   */
  onRemoveDevicePress: () => void;
};

export const DeviceSettings = (props: DeviceSettingsProps) => {
  // Hooks must run in the same order on every render, so this one is called even when the row is
  // hidden and gets the flag as an argument.
  const time = useTimeOfDay(props.isTimeSynchronizationAvailable);
  return (
    <Menu
      rows={[
        props.isRenameAvailable && {
          title: 'Имя устройства',
          description: props.deviceName,
          icon: 'IconText',
          onPress: props.onDeviceNamePress,
        },
        props.isPlacingAvailable && {
          title: 'Управление размещением',
          icon: 'IconHome',
          onPress: props.onPlacingManagmentPress,
        },
        props.isScheduleAvailable && {
          title: 'Сценарии уборки',
          icon: 'IconHome',
          onPress: props.onDeviceSchedulePress,
        },
        props.isStartTimerAvailable && {
          title: 'Отсрочка старта',
          icon: 'IconTimespendBack',
          onPress: props.onDeviceStartTimerPress,
        },
        props.isStopTimerAvailable && {
          title: 'Таймер отключения',
          icon: 'IconStopTimer',
          onPress: props.onDeviceStopTimerPress,
        },
        props.isResetFilterAvailable && {
          title: 'Сброс ресурса фильтра',
          icon: 'IconResetFilter',
          onPress: props.onDeviceResetFilterPress,
        },
        props.isLightingAvailable && {
          title: 'Настройки подсветки',
          icon: 'IconLightOff',
          onPress: props.onLightingManagmentPress,
        },
        props.isHistoryAvailable && {
          title: 'История',
          icon: 'IconCalendarFilledDefault',
          onPress: props.onHistoryPress,
        },
        {title: 'Документация', icon: 'IconDocument', onPress: props.onDocumentationPress},
        props.isSoftwareUpdateAvailable && {
          title: 'Обновление ПО',
          icon: 'IconSettingsInside',
          onPress: props.onSoftwareUpdatePress,
        },
        props.isTimeSynchronizationAvailable && {
          title: 'Синхронизация времени',
          description: time,
          icon: 'IconClockFullsize',
          withChevron: false,
          onPress: props.onSyncTimePress,
        },
      ]}
      footer={
        <Button
          size="large"
          variant="text"
          color="additional"
          isLoading={props.isRemoving}
          onPress={props.onRemoveDevicePress}
        >
          Удалить устройство
        </Button>
      }
    />
  );
};

/** The phone's own, which the appliance would be set to. */
const useTimeOfDay = (isShown: boolean) => {
  // The function is passed uncalled, so React runs it for the first render only.
  const [time, setTime] = useState(readTimeOfDay);
  useEffect(() => {
    // A hidden row needs no timer, and with none started there is nothing to clean up.
    if (!isShown) return;
    // The text shows minutes, but checking each second keeps it about a second behind at most.
    // When the new string equals the old one, say '09:41' twice, the state does not change.
    const ticking = setInterval(() => setTime(readTimeOfDay()), 1000);
    // Stops the timer on unmount or when the flag changes; otherwise it would go on setting state,
    // and a second one could run beside it.
    return () => clearInterval(ticking);
  }, [isShown]);
  return time;
};

/**
 * Defined below its users, which works because they call it only at render, after the module has
 * loaded.
 */
const readTimeOfDay = () => formatDate(new Date(), EDateFormat.HHmm);
