import type {RecipeMedia} from '@/shared/api';
import {usePageWidth} from '@/shared/platform/page-width';
import {FastImgContainer} from '@/shared/ui/molecules';

/** The first picture across the page; nothing when that one has no address. */
export const RecipePhoto = ({media}: {media?: RecipeMedia[]}) => {
  const width = usePageWidth();
  const uri = media?.[0]?.Url;
  return uri ? <FastImgContainer uri={uri} width={width} height={0.64 * width} /> : null;
};
