/*
 * Lays the circle and its card over a full-height background, at one fixed diameter.
 * `isOuterTitle` keeps its default, so the caption stands in the card above the children.
 */
import type {ReactNode} from 'react';
import {Box} from '../../atoms';
import {useTheme} from '../../theme';
import {type CaptionProps, CircleOverCard} from '../circle-over-card';

export type DeviceSetupPageTemplateProps = CaptionProps & {icon?: ReactNode; children?: ReactNode};

/** One step of setting up a device. */
export const DeviceSetupPageTemplate = ({icon, ...frameProps}: DeviceSetupPageTemplateProps) => (
  <Box flex={1} backgroundColor={useTheme().palette.background.additional}>
    <CircleOverCard {...frameProps} diameter={302} picture={icon} />
  </Box>
);
