/*
 * Draws a notification as a banner that fades in and out: a badge, the title and a second line,
 * and a button beside them. A press on the message hands the notification to the caller, and a
 * press on the button says that the user is done with it. Neither hides the banner here: that is
 * up to the caller, through visible.
 */
import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {isDeviceCategory, mapDeviceTypeToCategoryName, mapDeviceTypeToIcon} from '@/entities/device-family';
import type {NotificationRecord} from '@/shared/api';
import {getInsets} from '@/shared/lib/insets';
import {useLetterScale} from '@/shared/platform/letters';
import {Dot, FadeTransition, Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

export type NotificationBannerProps = {
  /**
   * To be turned to false while the banner stays mounted; a banner that is unmounted at once has
   * no time to fade.
   */
  visible: boolean;
  notification: NotificationRecord;
  onPress: (notification: NotificationRecord) => void;
  /**
   * Called by the button, without the record: the caller knows which one it has passed.
   */
  onPressDone: () => void;
  buttonLabel?: string;
  style?: StyleProp<ViewStyle>;
};

export const NotificationBanner = ({
  visible,
  notification,
  onPress,
  onPressDone,
  buttonLabel = 'Хорошо',
  style,
}: NotificationBannerProps) => {
  const {layer, background, button, text} = useTheme().palette;
  // A moment later, so that a banner that comes unfolds too.
  const [isUnfolded, setIsUnfolded] = useState(false);
  // The same effect folds the banner when visible turns false.
  useEffect(() => setIsUnfolded(visible), [visible]);
  const {title, content, deviceCategory} = notification;
  // A category that the app does not know gives no icon name to the badge, and the second line
  // then shows the content instead of the category's name.
  const category = isDeviceCategory(deviceCategory) ? deviceCategory : undefined;
  return (
    <FadeTransition condition={isUnfolded} unmountWhenFade style={style}>
      <View style={[styles.banner, {backgroundColor: layer.secondary}]}>
        <TouchableOpacity
          style={[styles.message, {flexBasis: ROOM * useLetterScale()}]}
          onPress={() => onPress(notification)}
        >
          <View style={[styles.badge, {backgroundColor: background.primary}]}>
            <Icon name={category && mapDeviceTypeToIcon[category]} color="disable" />
            <View style={styles.dot}>
              <Dot />
            </View>
          </View>
          <View style={styles.texts}>
            <Typography variant="title2" numberOfLines={1}>
              {title}
            </Typography>
            <Typography variant="caption1" numberOfLines={1} color={text.secondary}>
              {category ? mapDeviceTypeToCategoryName[category] : content}
            </Typography>
          </View>
        </TouchableOpacity>
        <TouchableOpacity
          hitSlop={getInsets(12)}
          onPress={onPressDone}
          style={[styles.button, {backgroundColor: button.disableSecondary}]}
        >
          <Typography variant="button2" color={text.tertiary}>
            {buttonLabel}
          </Typography>
        </TouchableOpacity>
      </View>
    </FadeTransition>
  );
};

/** For the badge and the texts, in letters of the designed size. Where they are larger, the button goes below. */
const ROOM = 170;

/**
 * The message asks for ROOM times the letter scale as its width: 170 at scale 1, 255 at 1.5. When
 * that and the button no longer fit side by side, flexWrap moves the button to the next line,
 * where flex-end keeps it on the right. On a shared line, flexGrow gives the message the space
 * that is left over. The badge is round because its radius is half its size.
 */
const styles = StyleSheet.create({
  banner: {
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  message: {flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  badge: {width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center'},
  dot: {position: 'absolute', top: 4, right: 4},
  texts: {flex: 1, marginHorizontal: 12},
  button: {minHeight: 40, borderRadius: 20, paddingHorizontal: 12, justifyContent: 'center'},
});
