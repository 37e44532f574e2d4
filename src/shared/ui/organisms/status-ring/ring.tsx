/*
 * Holds the one frame and stroke width that track, arcs and gauge share, so that they lie on the
 * same circle, and centres texts over a drawing taken out of the layout.
 */
import type {ReactNode} from 'react';
import {Box, SteadyLetters} from '../../atoms';
import {frameOf} from '../gauge';

export const STROKE_COOKING_STATUS = 16;

export const ring = frameOf(218, STROKE_COOKING_STATUS);

/** A ring with texts in its middle. */
export const RingWithTexts = ({drawing, children}: {drawing: ReactNode; children: ReactNode}) => (
  <Box width={ring.size} height={ring.size} alignItems="center" justifyContent="center">
    <Box position="absolute">{drawing}</Box>
    <Box width={160} alignItems="center">
      <SteadyLetters>{children}</SteadyLetters>
    </Box>
  </Box>
);
