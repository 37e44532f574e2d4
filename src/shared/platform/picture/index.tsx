/*
 * Draws pictures with expo-image and loads them ahead; a failed load answers false.
 */
import {Image} from 'expo-image';
import type {IsPictureThere, PictureProps} from './types';

export const Picture = ({uri, ...props}: PictureProps) => (
  <Image {...props} source={uri} contentFit="cover" />
);

export const isPictureThere: IsPictureThere = uri => Image.prefetch(uri).catch(() => false);
