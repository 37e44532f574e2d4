/** Of the chart on a slide of this width. */
export const chartHeight = (width: number) => width * 0.75;

/** The same with its header. */
export const slideHeight = (width: number) => chartHeight(width) + 92;
