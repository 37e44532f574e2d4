/*
 * A scrollable page that lists troubleshooting steps in the order given, each as a title with a
 * paler explanation below. An empty array leaves the body blank.
 */
import {Box, Typography} from '@/shared/ui/atoms';
import {PageBody, PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

/**
 * `id` is the key of the step on the page, so it must differ between steps.
 */
type TroubleshootStep = {id: string; title: string; subTitle: string};

export const ConnectTuyaDeviceTroubleshoot = ({steps}: {steps: readonly TroubleshootStep[]}) => {
  const {text} = useTheme().palette;
  return (
    <PageTemplate isScrollable backgroundVariant="primary">
      <PageBody style={{gap: 24}}>
        {steps.map(({id, title, subTitle}) => (
          <Box key={id}>
            <Typography variant="title1" mb="4px">
              {title}
            </Typography>
            <Typography variant="text2" color={text.secondary}>
              {subTitle}
            </Typography>
          </Box>
        ))}
      </PageBody>
    </PageTemplate>
  );
};
