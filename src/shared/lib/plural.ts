/** The Russian word that goes with the whole number: getPlural(3, 'час', 'часа', 'часов') is "часа". */
export const getPlural = (count: number, one: string, few: string, many: string) => {
  const tail = Math.abs(count) % 100;
  const last = tail % 10;
  if (tail > 10 && tail < 20) return many;
  if (last === 1) return one;
  return last >= 2 && last <= 4 ? few : many;
};
