/*
 * Lets the user pick the devices to be run through the gateway, with a panel below that explains
 * it and leads to the instruction. The page holds no state: the list comes in through props and
 * both kinds of press go straight out.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {DeviceList, type DeviceListItem} from '../device-list';

export type DeviceManagementGatewayProps = {
  deviceList: DeviceListItem[];
  onSelectDevice: (device: DeviceListItem) => void;
  onInstructionPress: () => void;
};

export const DeviceManagementGateway = ({
  deviceList,
  onSelectDevice,
  onInstructionPress,
}: DeviceManagementGatewayProps) => {
  const {background, text} = useTheme().palette;
  // The inset is added to the panel's own padding, so 34 gives 16 + 34 = 50 and 0 leaves 16.
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate backgroundVariant="additional">
      <DeviceList items={deviceList} onSelect={onSelectDevice} />
      <Box px={12} pt={16} pb={16 + bottom} backgroundColor={background.primary} style={{gap: 16}}>
        <Typography variant="text2" color={text.secondary}>
          Вы можете управлять устройствами через интернет, но для этого вам нужно приложение Gateway для
          Android, чтобы использовать ваш любой смартфон как хаб
        </Typography>
        <Button size="large" color="secondary" onPress={onInstructionPress}>
          Подробнее
        </Button>
      </Box>
    </PageTemplate>
  );
};
