import type {ImageStyle, StyleProp} from 'react-native';

/** A picture from an address, kept for the next time. It covers its box. */
export type PictureProps = {
  uri: string;
  style?: StyleProp<ImageStyle>;
  /** The picture is there, or cannot be had. */
  onLoadEnd?: () => void;
};

/** Loads a picture ahead of its showing, and tells whether it can be had. */
export type IsPictureThere = (uri: string) => Promise<boolean>;
