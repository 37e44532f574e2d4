import type {ReactNode} from 'react';
import {Box, Icon, Typography} from '@/shared/ui/atoms';
import type {IconName} from '@/shared/ui/icons';
import {NotLoaded} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

type Props = {
  /** Nobody knows yet whether there is anything: nothing is said. */
  isLoading?: boolean;
  /** Given when the list could not be had: the user hears of that instead, and may ask again. */
  onRetry?: () => void;
  icon?: IconName;
  /** The first one is the heading. */
  lines?: readonly string[];
  /** What the user can do about it. */
  children?: ReactNode;
};

/** Stands in the middle of a list that has nothing to show. */
export const EmptyList = ({isLoading, onRetry, icon, lines = [], children}: Props) => {
  const {disable} = useTheme().palette.text;
  if (isLoading) return null;
  if (onRetry) return <NotLoaded onRetry={onRetry} />;
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" py={16} style={{gap: 16}}>
      {icon && <Icon name={icon} />}
      {lines.map((line, index) => (
        <Typography key={line} variant={index ? 'text2' : 'h1'} textAlign="center" color={disable}>
          {line}
        </Typography>
      ))}
      {children}
    </Box>
  );
};
