/** The series, of several in order, whose name the model's name holds; null for none. */
export const findSeries = <Series extends string>(series: Record<string, Series>, model?: string) =>
  Object.values(series).find(name => model?.includes(name)) ?? null;
