import type {ImageStyle, StyleProp} from 'react-native';

/** A picture from an address, kept for the next time. It covers its box. */
export type PictureProps = {
  uri: string;
  style?: StyleProp<ImageStyle>;
  /** The picture is there, or cannot be had. */
  onLoadEnd?: () => void;
};
