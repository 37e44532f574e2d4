/*
 * Words a chart's period in Russian. Only a week reads `endDate`, so a year from June 2024 to May
 * 2025 is "2024 г.".
 */
import {EDateFormat, formatDate} from '@/shared/lib/dates';

export type Period = {
  startDate: Date | number | string;
  endDate: Date | number | string;
  period: 'WEEK' | 'MONTH' | 'YEAR';
};

/** "с 3.06 по 9.06", "Июнь, 2024 г." or "2024 г." */
export function getPeriodDate({startDate, endDate, period}: Period) {
  switch (period) {
    case 'WEEK':
      return `с ${formatDate(startDate, EDateFormat.dMM)} по ${formatDate(endDate, EDateFormat.dMM)}`;
    case 'MONTH': {
      const month = formatDate(startDate, "LLLL, yyyy 'г.'");
      // Raises only the first letter, so "июнь, 2024 г." starts like a heading.
      return month.charAt(0).toUpperCase() + month.slice(1);
    }
    case 'YEAR':
      return formatDate(startDate, "yyyy 'г.'");
    // Reached only by a value that gets past the type.
    default:
      return '';
  }
}
