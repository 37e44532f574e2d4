/**
 * Twelve hex colours, all different, as the row's keys require.
 */
export const sampleColors = [
  '#FF99CF',
  '#C34CFF',
  '#6000FF',
  '#0000FF',
  '#0077FF',
  '#00DCD5',
  '#00FF00',
  '#88FF00',
  '#CCFF00',
  '#FFA200',
  '#FF5000',
  '#FF0000',
];
