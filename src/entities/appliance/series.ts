/** The first series whose name stands in the model's name; null when there is none. */
export const findSeries = <Series extends string>(series: Record<string, Series>, model?: string) =>
  Object.values(series).find(name => model?.includes(name)) ?? null;
