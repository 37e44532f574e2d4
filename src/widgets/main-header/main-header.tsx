/*
 * Lays out the header of the home screen: a title with round buttons, then a notification banner
 * and the room tabs. Everything shown is decided by props, and presses go back to the caller. The
 * one thing it changes itself is the search text of the device search, which is shared beyond this
 * component.
 */
import {searchModel} from '@/entities/device-search';
import {NotificationBannerConnector} from '@/features/notification-banner';
import {NotificationsCheckConnector} from '@/features/notifications-check';
import type {NotificationRecord} from '@/shared/api';
import {Icon, Typography} from '@/shared/ui/atoms';
import {type Tab, Tabs} from '@/shared/ui/molecules';
import {HeaderButton} from './header-button';
import {HeaderPanel} from './header-panel';

/**
 * One toggle governs both the bell and the banner; hasTabs governs the tabs alone.
 */
export type MainHeaderProps = {
  roomTabs: Tab<string | null>[];
  /** Null while all rooms are shown. */
  activeRoomId: string | null;
  /**
   * Separate from roomTabs, which holds the tab for all rooms even when there are no rooms.
   */
  hasTabs: boolean;
  isNotificationsAvailable: boolean;
  /** Whether notifications are asked for. */
  isFocused: boolean;
  /**
   * Gets the value of the pressed tab, which is null for all rooms.
   */
  onRoomPress: (roomId: string | null) => void;
  onNotificationsPress: () => void;
  onNotificationBannerPress: (notification: NotificationRecord) => void;
  onDeviceConnectionPress: () => void;
  onSettingsPress: () => void;
};

export const MainHeader = ({
  roomTabs,
  activeRoomId,
  hasTabs,
  isNotificationsAvailable,
  isFocused,
  onRoomPress,
  onNotificationsPress,
  onNotificationBannerPress,
  onDeviceConnectionPress,
  onSettingsPress,
}: MainHeaderProps) => {
  // The text is cleared before the caller is told, so whatever the press opens starts with an
  // empty search rather than one left from last time.
  const addDevice = () => {
    searchModel.setSearchText(''); // all models are offered again
    onDeviceConnectionPress();
  };
  // The heading takes the spare width, which keeps the buttons at the right edge whether or not
  // the bell is among them.
  const title = (
    <>
      <Typography variant="h1" role="heading" flex={1}>
        Мой дом
      </Typography>
      {isNotificationsAvailable && (
        <HeaderButton name="Уведомления" onPress={onNotificationsPress}>
          <NotificationsCheckConnector enabledAutoRefetch={isFocused} />
        </HeaderButton>
      )}
      <HeaderButton name="Добавить устройство" onPress={addDevice}>
        <Icon name="IconMathOffPlus" size={24} />
      </HeaderButton>
      <HeaderButton name="Настройки" onPress={onSettingsPress}>
        <Icon name="IconSettingsOutline" size={24} />
      </HeaderButton>
    </>
  );
  // The bell and the banner both get isFocused as their leave to refetch on their own. Without the
  // toggle neither is mounted, so neither can ask for anything.
  return (
    <HeaderPanel row={title}>
      {isNotificationsAvailable && (
        <NotificationBannerConnector
          enabledAutoRefetch={isFocused}
          onPress={onNotificationBannerPress}
          style={{marginHorizontal: 12}}
        />
      )}
      {hasTabs && (
        <Tabs
          tabs={roomTabs}
          activeTabValue={activeRoomId}
          onPress={onRoomPress}
          type="secondary"
          isScrollable
        />
      )}
    </HeaderPanel>
  );
};
