import type {ReactNode} from 'react';
import {BaseCard, type BaseCardProps, Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';

export type StatCardProps = Pick<BaseCardProps, 'color' | 'width'> & {
  value: string;
  caption: string;
  /** Stands before the value. */
  icon?: ReactNode;
  /** Width of a frame in the page's colour, which reads as a gap between neighbours. */
  spacing?: number;
  isDisabled?: boolean;
};

/** One figure with its caption. Without a width the card grows to share its row. */
export const StatCard = ({value, caption, icon, color, width, spacing = 0, isDisabled}: StatCardProps) => {
  const {text, background} = useTheme().palette;
  return (
    <BaseCard
      color={color}
      width={width}
      flexGrow={width === undefined ? 1 : 0}
      p={PADDING}
      border={`${spacing}px solid ${background.primary}`}
    >
      <Box flexDirection="row" alignItems="center" style={{gap: 4}}>
        {icon}
        <Typography variant="title2" color={isDisabled ? text.tertiary : text.primary}>
          {value}
        </Typography>
      </Box>
      <Typography variant="caption1" color={text.tertiary}>
        {caption}
      </Typography>
    </BaseCard>
  );
};

export const PADDING = 12;
