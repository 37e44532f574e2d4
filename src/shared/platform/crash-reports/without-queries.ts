/**
 * The same report with the query cut off every address in it: tokens and phone numbers stand there. Reports are
 * plain data by then, but for what the reporter keeps for itself.
 */
export const withoutQueries = <T>(report: T, depth = Number.POSITIVE_INFINITY): T => {
  if (typeof report === 'string') return report.replace(QUERY, '') as T;
  if (depth === 0) return report;
  if (Array.isArray(report)) return report.map(item => withoutQueries(item, depth - 1)) as T;
  if (!isPlain(report)) return report;
  return Object.fromEntries(
    Object.entries(report).map(([name, value]) => [
      name,
      OWN.has(name) ? value : withoutQueries(value, depth - 1),
    ]),
  ) as T;
};

const QUERY = /\?[^\s"'<>?]*=[^\s"'<>]*/g;

/** Never sent, and full of circles. */
const OWN = new Set(['sdkProcessingMetadata']);

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
