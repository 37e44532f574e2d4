/** The tool's icons: strokes on a square of 24. */
export const Assets = {
  icons: {
    close: 'M5 5L19 19M19 5L5 19',
    home: 'M3 11.5L12 4L21 11.5M6 9.5V20H10V14H14V20H18V9.5',
    settings: 'M4 7H11M17 7H20M4 17H7M13 17H20M14 4.5V9.5M10 14.5V19.5',
    arrow: 'M5 9L12 16L19 9',
    delete: 'M4 7H20M9 7V4H15V7M6 7L7 20H17L18 7M10 11V16M14 11V16',
  },
};

export type AssetIcon = keyof typeof Assets.icons;
