/*
 * Makes SVG markup as strings: line drawings looked up by appliance category, and plates of food
 * computed from a number. Both depend on their argument alone, so the same category or number
 * gives the same picture again.
 */
import type {Category} from './user';

const pot = 'M4 11h16v6a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3ZM5 11a7 5 0 0 1 14 0M12 6V4';
const scales = 'M4 4h16v16H4ZM8 10a5 5 0 0 1 8 0ZM12 10l1-2';

const strokes: Record<Category, string> = {
  AIR_PURIFIER: 'M7 3h10v18H7ZM10 7h4M10 10h4M10 13h4',
  COFFEE: 'M6 4h12v3H6ZM6 7v13h12M9 11h6v3a3 3 0 0 1-6 0ZM15 11h3v3h-3',
  HUMIDIFIER: 'M12 3s6 6.5 6 11a6 6 0 0 1-12 0c0-4.5 6-11 6-11ZM9.5 14a2.5 2.5 0 0 0 2.5 2.5',
  IRON: 'M3 18h18V9a2 2 0 0 0-2-2H9M3 18c0-4 3-6 7-6h11',
  KETTLE: 'M6 8h10l1 12H5L6 8ZM8 8V6h6v2M16 10h2a2 2 0 0 1 2 2v3',
  KITCHEN_SCALES: scales,
  MULTIBAKER: 'M4 6h16v5H4ZM4 13h16v5H4ZM9 20h6',
  MULTICOOKER: pot,
  MULTIKITCHEN: pot,
  OVEN: 'M4 4h16v16H4ZM4 8h16M7 11h10v6H7ZM8 6h1M12 6h4',
  PET_SUPPLIES: 'M4 13h16l-2 6H6ZM7 13a5 4 0 0 1 10 0',
  ROBOT_WIPER: 'M5 5h14v14H5ZM9 9h6v6H9Z',
  SCALES: scales,
  VACUUM_CLEANER: 'M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16ZM9 12h6M12 7v1',
};

/** The cloud's drawing of a category. */
export const pictureOf = (category = '') => {
  // The Map knows the table's own keys alone, so the empty default or a word such as "constructor"
  // gives undefined and not something inherited from Object.
  const path = new Map(Object.entries(strokes)).get(category);
  return (
    path &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#191919" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`
  );
};

/** A plate of food: for each number another one. */
export const drawDish = (number: number) => {
  // 47 and 360 share no factor, so 360 numbers in a row all differ in hue: 1 gives 47, 8 gives 376
  // - 360 = 16.
  const hue = (number * 47) % 360;
  const pieces = Array.from({length: 5 + (number % 4)}, (_, piece) => {
    const angle = piece * 2.4 + number;
    // The root spreads the pieces evenly from the centre outwards. The eighth lies about 16 units
    // out and has a radius of at most 9, so it stays inside the inner plate of 28.
    const [x, y] = [Math.cos(angle), Math.sin(angle)].map(side => Math.round(side * 6 * Math.sqrt(piece)));
    return `<circle cx="${80 + (x ?? 0)}" cy="${50 + (y ?? 0)}" r="${7 + ((piece + number) % 3)}" fill="hsl(${hue + piece * 12} 65% ${45 + piece * 4}%)"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="400" viewBox="0 0 160 100"><path fill="hsl(${hue + 180} 30% 75%)" d="M0 0h160v100H0z"/><circle cx="80" cy="50" r="38" fill="#fff"/><circle cx="80" cy="50" r="28" fill="#eee"/>${pieces.join('')}</svg>`;
};
