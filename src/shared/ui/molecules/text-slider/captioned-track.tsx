/*
 * Lays out a track given as `children` between two optional icons, with an optional row of
 * captions below.
 */
import type {ReactNode} from 'react';
import {Box, type BoxProps, Icon, type IconProps, SteadyLetters, Typography} from '../../atoms';
import type {IconName} from '../../icons';

/**
 * Box props are spread after the default side padding of 12, so a caller can replace it.
 */
export type CaptionedTrackProps = BoxProps & {
  startIcon?: IconName;
  endIcon?: IconName;
  /**
   * From the low end up. Each text also serves as its React key, so no two may be equal.
   */
  captions?: string[];
};

/**
 * One colour for both icons.
 */
type Props = CaptionedTrackProps & {iconColor?: IconProps['color']; children: ReactNode};

/** A slider or a level between its icons, with captions spread below. */
export const CaptionedTrack = ({startIcon, endIcon, captions, iconColor, children, ...box}: Props) => (
  <Box px={12} {...box}>
    <Box flexDirection="row" alignItems="center">
      {startIcon && <Icon name={startIcon} color={iconColor} />}
      <Box flex={1} ml={startIcon ? 2 : 0} mr={endIcon ? 2 : 0}>
        {children}
      </Box>
      {endIcon && <Icon name={endIcon} color={iconColor} />}
    </Box>
    {captions && (
      <SteadyLetters>
        <Box flexDirection="row" justifyContent="space-between">
          {captions.map(caption => (
            <Typography key={caption} variant="subtext">
              {caption}
            </Typography>
          ))}
        </Box>
      </SteadyLetters>
    )}
  </Box>
);
