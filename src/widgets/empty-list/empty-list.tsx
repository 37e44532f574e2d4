import type {ReactNode} from 'react';
import {Box, Icon, Typography} from '@/shared/ui/atoms';
import type {IconName} from '@/shared/ui/icons';
import {useTheme} from '@/shared/ui/theme';

type Props = {
  icon?: IconName;
  /** The first one is the heading. */
  lines?: readonly string[];
  /** What the user can do about it. */
  children?: ReactNode;
};

/** Stands in the middle of a list that has nothing to show. */
export const EmptyList = ({icon, lines = [], children}: Props) => {
  const {disable} = useTheme().palette.text;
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
