/** True when the installed version is lower. A part that is missing or no number counts as 0, a version without any is not judged. */
export const versionComparator = (minimum: string, installed: string) => {
  if (!/\d/.test(installed)) return false;
  const least = parts(minimum);
  const own = parts(installed);
  const differences = [...Array(Math.max(least.length, own.length))].map(
    (_, at) => (own[at] ?? 0) - (least[at] ?? 0),
  );
  return (differences.find(Boolean) ?? 0) < 0;
};

const parts = (version: string) => version.split('.').map(part => Number(part) || 0);
