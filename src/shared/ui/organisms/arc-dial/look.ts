import {useMemo} from 'react';
import {usePageWidth} from '@/shared/platform/page-width';
import {type Frame, frameOf, pointAt, USED_SECTOR} from '../gauge';

export type DialLook = Frame & {
  /** Side of the square round the set value in which a drag must begin. */
  grab: number;
  dotSize: number;
  /** A dial with marks also shows a cursor at the set value. */
  marks?: Marks;
};

export type Marks = {
  /** Vector paths, from the low end up. */
  paths: string[];
  /** The angle between neighbours. */
  gap: number;
  /** How far past the set value marks turn red. */
  reach: number;
};

/** Kept free beside a dial: 12 outside its card and 8 inside, on both sides. */
export const INSIDE_HORIZONTAL_PADDING = 8;
const OUTSIDE_HORIZONTAL_PADDING = 12;

/** A dial as wide as its page, which can change: in a split screen, or when a phone is unfolded. */
const useFullSize = () => usePageWidth() - 2 * (INSIDE_HORIZONTAL_PADDING + OUTSIDE_HORIZONTAL_PADDING);

export const useIndicatorLook = (): DialLook => {
  const size = useFullSize() / 5;
  return useMemo(() => ({...frameOf(size, 6), grab: 6, dotSize: 10}), [size]);
};

/** The large dial; `reach` is that of its marks, in radians. */
export const usePickerLook = (reach: number): DialLook => {
  const size = useFullSize();
  return useMemo(() => {
    const frame = frameOf(size, 38);
    return {...frame, grab: 38, dotSize: 16, marks: {paths: marksIn(frame), gap: MARK_GAP, reach}};
  }, [size, reach]);
};

/** A full turn would hold 40 marks. */
const MARK_GAP = (2 * Math.PI) / 40;

const marksIn = ({center, radius}: Frame) =>
  Array.from({length: Math.round(USED_SECTOR / MARK_GAP) + 1}, (_, at) => {
    const inner = pointAt(at * MARK_GAP, {center, radius: radius - 31});
    const outer = pointAt(at * MARK_GAP, {center, radius: radius - 19});
    return `M ${inner.x} ${inner.y} L ${outer.x} ${outer.y}`;
  });
