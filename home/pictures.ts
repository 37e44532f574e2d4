const strokes: Record<string, string> = {
  KETTLE: 'M6 8h10l1 12H5L6 8ZM8 8V6h6v2M16 10h2a2 2 0 0 1 2 2v3',
  COFFEE: 'M6 4h12v3H6ZM6 7v13h12M9 11h6v3a3 3 0 0 1-6 0ZM15 11h3v3h-3',
  MULTICOOKER: 'M4 11h16v6a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3ZM5 11a7 5 0 0 1 14 0M12 6V4',
  AIR_PURIFIER: 'M7 3h10v18H7ZM10 7h4M10 10h4M10 13h4',
  HUMIDIFIER: 'M12 3s6 6.5 6 11a6 6 0 0 1-12 0c0-4.5 6-11 6-11ZM9.5 14a2.5 2.5 0 0 0 2.5 2.5',
  SCALES: 'M4 4h16v16H4ZM8 10a5 5 0 0 1 8 0ZM12 10l1-2',
  VACUUM_CLEANER: 'M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16ZM9 12h6M12 7v1',
};

/** The cloud's drawing of a category; undefined for those that it has none of. */
export const pictureOf = (category = '') => {
  const path = strokes[category];
  return (
    path &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#191919" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`
  );
};
