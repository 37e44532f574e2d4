import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect} from 'react';
import {Box, SteadyLetters, Typography} from '@/shared/ui/atoms';

type Props = {deviceName: string; deviceStatus: string};

export const DeviceHeaderTitle = ({deviceName, deviceStatus}: Props) => (
  <SteadyLetters>
    <Box alignItems="center">
      <Typography variant="text1" role="heading" numberOfLines={1}>
        {deviceName}
      </Typography>
      <Typography variant="caption1" numberOfLines={1} minHeight={16} accessibilityLiveRegion="polite">
        {deviceStatus}
      </Typography>
    </Box>
  </SteadyLetters>
);

/** Keeps the device's name and state in the header of the screen. False for a state that is not known yet. */
export const useDeviceHeaderTitle = (deviceName: string, status: string | false) => {
  const deviceStatus = status || '';
  const navigation = useNavigation();
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: () => <DeviceHeaderTitle deviceName={deviceName} deviceStatus={deviceStatus} />,
      }),
    [navigation, deviceName, deviceStatus],
  );
};
