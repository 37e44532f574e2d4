/** The JSON of a value that can be read back from it; undefined for one that holds elements, functions or dates. */
export const plainJson = (value: unknown) => (isPlain(value) ? JSON.stringify(value) : undefined);

function isPlain(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return !['function', 'symbol'].includes(typeof value);
  const isData = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  return isData && Object.values(value).every(isPlain);
}
