/** The props of a link within a text. In a browser the keyboard gets there, too. */
export const textLink = (onPress?: () => void) => ({
  role: 'link' as const,
  tabIndex: 0 as const,
  onPress,
  onKeyDown: ({key}: {key: string}) => {
    if (key === 'Enter') onPress?.();
  },
});
