import {Image} from 'expo-image';
import type {PictureProps} from './types';

export type {PictureProps} from './types';

export const Picture = ({uri, ...props}: PictureProps) => (
  <Image {...props} source={uri} contentFit="cover" />
);
