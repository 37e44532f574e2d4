import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {noop} from '@/shared/lib/handlers';
import {SkeletonRect} from '@/shared/ui/atoms';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';
import {useHeldListener} from './use-held-listener';

type Props = CardProps & {
  isOnline: boolean;
  /** The device has told nothing so far. */
  isLoading: boolean;
  status: string;
  isWorked?: boolean;
  onPowerChange: () => void;
  /** What the device measures. */
  children?: ReactNode;
};

/** A Tuya appliance that can be switched. The card changes when the appliance says that it has. */
export const LiveTuyaCard = ({
  isOnline,
  isLoading,
  status,
  isWorked = false,
  onPowerChange,
  children,
  ...card
}: Props) => {
  const {device, ...frame} = card;
  return (
    <DeviceCardFrame
      {...frame}
      onCardPress={useHeldListener(card)}
      power={{isOn: isOnline && isWorked, isDisabled: !isOnline, onPress: onPowerChange}}
    >
      {device.isShowStatus && (
        <View style={styles.state}>
          <StatusLine>{status}</StatusLine>
          {isOnline && (isLoading ? <SkeletonRect height={45} borderRadius={12} /> : children)}
        </View>
      )}
    </DeviceCardFrame>
  );
};

/** Until the family of the appliance has loaded. */
export const UnreadTuyaCard = (card: CardProps) => (
  <LiveTuyaCard {...card} isOnline={false} isLoading status="" onPowerChange={noop} />
);

const styles = StyleSheet.create({state: {minHeight: 110}});
