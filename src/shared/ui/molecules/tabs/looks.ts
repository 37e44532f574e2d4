/*
 * Holds the looks of the tab bars as one table, keyed by type. The styles are functions of the
 * palette, so they follow the theme without a hook here. `Tabs` reads `bar`, and `TabButton` reads
 * the rest.
 */
import type {ViewStyle} from 'react-native';
import type {Palette, TypographyVariant} from '../../theme';

export type TabsType = 'primary' | 'secondary' | 'tertiary';

type Look = {
  label: TypographyVariant;
  /** Of the label of a tab that is not active. */
  restingLabel: keyof Palette['text'];
  bar?: (palette: Palette) => ViewStyle;
  active: (palette: Palette) => ViewStyle;
  resting: (palette: Palette) => ViewStyle;
};

const underline = (borderBottomWidth: number, borderBottomColor: string) => ({
  borderBottomWidth,
  borderBottomColor,
});

export const looks: Record<TabsType, Look> = {
  primary: {
    label: 'button1',
    restingLabel: 'primary',
    // The thicker line takes its pixel from the padding.
    active: ({button}) => ({paddingTop: 16, paddingBottom: 15, ...underline(3, button.primary)}),
    // Padding and line come to 16 + 16 + 2 = 34, as they do in the active tab with 16 + 15 + 3, so
    // a label keeps its place when its tab is chosen.
    resting: ({content}) => ({paddingVertical: 16, ...underline(2, content.onSurface)}),
  },
  secondary: {
    label: 'captionTab',
    restingLabel: 'disable',
    active: ({button}) => ({padding: 12, ...underline(2, button.primary)}),
    // The unseen line holds the room of the active one; without it the tab would be 2 lower in
    // height.
    resting: () => ({padding: 12, ...underline(2, 'transparent')}),
  },
  tertiary: {
    label: 'button1',
    restingLabel: 'disable',
    bar: ({layer}) => ({padding: 2, borderRadius: 8, backgroundColor: layer.secondary}),
    active: ({background}) => ({padding: 8, borderRadius: 8, backgroundColor: background.primary}),
    resting: () => ({padding: 8}),
  },
};
