/** Of the chart on a slide of this width. */
export const chartHeight = (width: number) => width * 0.75;

/** The same with its header, whose three lines grow with the letters. */
export const slideHeight = (width: number, letterScale: number) => chartHeight(width) + 32 + 60 * letterScale;
