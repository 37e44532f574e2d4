/*
 * Lays out the tile that the cards fill: picture, title, caption, whatever state the card passes
 * as children, and a small handle at the foot. The content is one touchable that opens the device.
 * The power button is drawn only when `power` is given, and as a sibling after the touchable, so
 * it lies on top and takes its own presses.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SvgUri, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';
import {PowerButton, type PowerButtonProps} from './power-button';

export type DeviceCardFrameProps = {
  title: string;
  /** The room's name. */
  caption?: string;
  /** The address of the category's picture. */
  iconUrl?: string;
  /**
   * Takes no argument: whoever builds the card has already bound the device to it.
   */
  onCardPress: () => void;
};

type Props = DeviceCardFrameProps & {
  /** For appliances that can be switched from their card. */
  power?: PowerButtonProps;
  /** What the appliance is doing. */
  children?: ReactNode;
};

/** The tile that every kind of device shares. */
export const DeviceCardFrame = ({title, caption = '', iconUrl, onCardPress, power, children}: Props) => {
  const {card, text, button, content} = useTheme().palette;
  return (
    <View style={[styles.card, {backgroundColor: card.secondary}]}>
      <TouchableOpacity onPress={onCardPress} style={styles.content}>
        <View style={[styles.picture, {backgroundColor: button.disableSecondary}]}>
          <SvgUri uri={iconUrl} width={28} height={28} />
        </View>
        <Typography variant="title2" numberOfLines={2} mt="4px" color={text.disable}>
          {title}
        </Typography>
        <Typography variant="caption1" numberOfLines={1} color={text.disable}>
          {caption}
        </Typography>
        {children}
        <View style={styles.foot}>
          <View style={[styles.handle, {backgroundColor: content.onSurface}]} />
        </View>
      </TouchableOpacity>
      {power && <PowerButton of={title} {...power} />}
    </View>
  );
};

/**
 * `flexGrow` on card, content and foot passes spare height down to the foot, which keeps the
 * handle at the bottom when a tile is stretched. The picture's radius of 22 is half its side of
 * 44, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {flexGrow: 1, borderRadius: 12},
  content: {flexGrow: 1, padding: 10, paddingBottom: 8},
  picture: {width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center'},
  foot: {flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center', paddingTop: 12},
  handle: {width: 24, height: 3, borderRadius: 2},
});
