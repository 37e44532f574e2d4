import {Box, Icon, Typography} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

export type AppInformationProps = {version?: string};

export const AppInformation = ({version}: AppInformationProps) => (
  <PageTemplate backgroundVariant="primary">
    <Box flex={1} alignItems="center" justifyContent="center">
      <Icon name="IconLogoOVN" color="accent" />
      <Typography variant="text1" mt={16}>{`Версия ${version || '0.0.1'}`}</Typography>
    </Box>
  </PageTemplate>
);
