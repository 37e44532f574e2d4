import {Image} from 'react-native';
import type {PictureProps} from './types';

export type {PictureProps} from './types';

/** The browser keeps pictures by itself. */
export const Picture = ({uri, ...props}: PictureProps) => (
  <Image {...props} source={{uri}} resizeMode="cover" />
);
