import type {ReactNode} from 'react';
import {Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

/** What the appliance is doing, in its own words. */
export const StatusLine = ({children}: {children?: ReactNode}) => (
  <Typography variant="title2" mt="12px" mb="4px" minHeight={20} color={useTheme().palette.text.disable}>
    {children}
  </Typography>
);
