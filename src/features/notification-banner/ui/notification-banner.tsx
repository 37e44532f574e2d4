import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {isDeviceCategory, mapDeviceTypeToCategoryName, mapDeviceTypeToIcon} from '@/entities/device-family';
import type {NotificationRecord} from '@/shared/api';
import {getInsets} from '@/shared/lib/insets';
import {Dot, FadeTransition, Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

export type NotificationBannerProps = {
  visible: boolean;
  notification: NotificationRecord;
  onPress: (notification: NotificationRecord) => void;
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
  useEffect(() => setIsUnfolded(visible), [visible]);
  const {title, content, deviceCategory} = notification;
  const category = isDeviceCategory(deviceCategory) ? deviceCategory : undefined;
  return (
    <FadeTransition condition={isUnfolded} heightInterpolate={unfolding} unmountWhenFade style={style}>
      <View style={[styles.banner, {backgroundColor: layer.secondary}]}>
        <TouchableOpacity style={styles.message} onPress={() => onPress(notification)}>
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

const HEIGHT = 72;
const SPACE_BELOW = 12;
const unfolding = {inputRange: [0, 1], outputRange: [0, HEIGHT + SPACE_BELOW]};

const styles = StyleSheet.create({
  banner: {height: HEIGHT, padding: 12, borderRadius: 12, flexDirection: 'row', alignItems: 'center'},
  message: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  badge: {width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center'},
  dot: {position: 'absolute', top: 4, right: 4},
  texts: {flex: 1, marginHorizontal: 12},
  button: {height: 40, borderRadius: 20, paddingHorizontal: 12, justifyContent: 'center'},
});
