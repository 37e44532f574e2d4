/*
 * Feeds the shared live card from the humidifier's state and draws up to three round gauges as its
 * children. A gauge appears only if `dpMap` has an entry for it, so a model without that
 * measurement leaves no empty dial. The live card decides whether the gauges, a skeleton or
 * nothing is shown.
 */
import {StyleSheet, View} from 'react-native';
import {useHumidifier} from '@/entities/humidifier';
import {CircleIndicator} from '@/shared/ui/organisms/circle-indicator';
import type {CardProps} from '../card-props';
import {LiveTuyaCard} from './live-tuya-card';

export const DeviceCardTuyaHumidifierConnector = (props: CardProps) => {
  // What is not named here stays in `measured`, from which the gauges take their values.
  const {dpMap, isLoading, isOnline, statusLabel, isWorked, commands, ...measured} = useHumidifier({
    tuyaDeviceId: props.device.hardwareId,
  });
  return (
    <LiveTuyaCard
      {...props}
      isOnline={isOnline}
      isLoading={isLoading}
      status={statusLabel}
      isWorked={isWorked}
      onPowerChange={isWorked === false ? commands.start : commands.stop}
    >
      <View style={styles.gauges}>
        <View style={styles.column}>
          {dpMap.temp_current && <Reading value={measured.temp_current} maxValue={35} valueType="°C" />}
          {dpMap.level_current && (
            <Reading value={measured.water_level_current} maxValue={100} isNeedWaterLevel />
          )}
        </View>
        {dpMap.humidity_current && <Reading value={measured.humidity_current} maxValue={80} isNeedUmbrella />}
      </View>
    </LiveTuyaCard>
  );
};

type ReadingProps = {
  /**
   * A gauge whose value has not come yet stands at 0, the bottom of its scale.
   */
  value?: number;
  maxValue: number;
  valueType?: string;
  isNeedUmbrella?: boolean;
  isNeedWaterLevel?: boolean;
};

/** A gauge that only shows: a finger on it scrolls the list or opens the device. */
const Reading = ({value = 0, ...gauge}: ReadingProps) => (
  <CircleIndicator {...gauge} minValue={0} value={value} currentValue={value} isLocked onChange={ignore} />
);

/**
 * The gauge gets a change handler that does nothing, since its value comes from the device alone.
 */
const ignore = () => undefined;

const styles = StyleSheet.create({
  // The gauges have room of their own at their sides.
  gauges: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    marginHorizontal: -8,
  },
  column: {gap: 8},
});
