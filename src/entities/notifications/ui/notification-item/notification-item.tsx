/*
 * Draws a notification as a row to press, with a dot while it is unread. The row is redrawn only
 * when the id or the read mark changes.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {isDeviceCategory, mapDeviceTypeToCategoryName, mapDeviceTypeToIcon} from '@/entities/device-family';
import type {NotificationRecord} from '@/shared/api';
import {Dot} from '@/shared/ui/atoms';
import {TextItem} from '@/shared/ui/molecules';

export type NotificationItemProps = Omit<NotificationRecord, 'createDate'> & {
  /** As people read it. The app starts with this folder: the calendar's words load with the list. */
  date?: string;
  /**
   * A new handler alone does not redraw the row, so the one from the last drawing stays in use: it
   * must not rely on values that change in between.
   */
  onPress: () => void;
};

/** A row of the list. */
export const NotificationItem = memo(
  ({title, content, date, isRead, deviceCategory, onPress}: NotificationItemProps) => {
    // A known category gives the row its icon and its name as the lower line; without one the
    // app's icon and the content stand there.
    const category = isDeviceCategory(deviceCategory) ? deviceCategory : undefined;
    return (
      <View>
        <TextItem
          isBlock
          variant="bold"
          startIcon={{name: category ? mapDeviceTypeToIcon[category] : 'IconCorvaneC', color: 'disable'}}
          iconBgSize="large"
          superCaption={date}
          title={title}
          titleProps={oneLine}
          subCaption={category ? mapDeviceTypeToCategoryName[category] : content}
          subCaptionProps={oneLine}
          onPress={onPress}
          style={styles.row}
        />
        {!isRead && (
          <View style={styles.dot}>
            <Dot />
          </View>
        )}
      </View>
    );
  },
  (before, after) => before.id === after.id && before.isRead === after.isRead,
);

const oneLine = {numberOfLines: 1};

/**
 * The dot lies over the row and lets presses through to it.
 */
const styles = StyleSheet.create({
  row: {minHeight: 76, padding: 12},
  dot: {position: 'absolute', top: 20, right: 20, pointerEvents: 'none'},
});
