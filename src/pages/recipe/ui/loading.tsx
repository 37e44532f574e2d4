/*
 * Fills the page with a centred spinner and a caption, and needs no props, so it can be shown
 * before there is a recipe.
 */
import {Box, Spinner, Typography} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';

export const Loading = () => (
  <PageTemplate backgroundVariant="additional">
    <Box flex={1} alignItems="center" justifyContent="center" style={{gap: 15}}>
      <Spinner />
      <Typography variant="text1">Загрузка...</Typography>
    </Box>
  </PageTemplate>
);
