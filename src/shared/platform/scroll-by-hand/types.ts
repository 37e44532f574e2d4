import type {ScrollViewProps} from 'react-native';

/** What a list has to be given so that it tells when a person takes its scrolling into their own hands. */
export type OnScrollByHand = (
  tell: () => void,
) => Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onPointerDown'>;
