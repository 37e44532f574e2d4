/*
 * Stands in for the device list when loading it has failed. It shows a picture, a two-line heading
 * and a hint about the network, and a press on the button goes straight to `onRetry`.
 */
import {Box, Icon, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

export const ConnectDeviceListFailed = ({onRetry}: {onRetry: () => void}) => (
  <Box px={12} pt={24} style={{gap: 16}}>
    <Box alignItems="center">
      <Icon name="IconNetworkMarkOn" size={138} />
    </Box>
    <Typography variant="h1">{'Не удалось\nзагрузить список устройств'}</Typography>
    <Typography variant="text2" color={useTheme().palette.text.secondary}>
      Проверьте доступ к сети интернет и повторите попытку
    </Typography>
    <Button size="large" color="secondary" onPress={onRetry}>
      Обновить
    </Button>
  </Box>
);
