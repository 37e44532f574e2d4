/*
 * Draws pictures with React Native's own image; a load ahead that doesn't fail counts as there.
 */
import {Image} from 'react-native';
import type {IsPictureThere, PictureProps} from './types';

/** The browser keeps pictures by itself. */
export const Picture = ({uri, ...props}: PictureProps) => (
  <Image {...props} source={{uri}} resizeMode="cover" />
);

export const isPictureThere: IsPictureThere = uri =>
  Image.prefetch(uri).then(
    () => true,
    () => false,
  );
