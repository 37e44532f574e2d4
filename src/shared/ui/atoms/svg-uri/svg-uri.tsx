import {skipToken, useQuery} from '@tanstack/react-query';
import type {JSX} from 'react';
import {type SvgProps, SvgXml} from 'react-native-svg';
import {noop} from '@/shared/lib/handlers';
import {useTheme} from '../../theme';
import {fetchPicture} from './fetch-picture';
import {hasWholePaths} from './whole-paths';

type SvgUriProps = SvgProps & {
  uri?: string;
  /** Shown while there is no picture, and when it cannot be had or read. */
  fallback?: JSX.Element;
};

/** A vector picture from an address, its dark ink turned to the theme's. */
export const SvgUri = ({uri, fallback, ...picture}: SvgUriProps) => {
  const {icon} = useTheme().palette;
  const {data: xml} = useQuery({
    queryKey: [uri],
    queryFn: uri ? () => fetchPicture(uri) : skipToken,
    staleTime: Number.POSITIVE_INFINITY, // another picture has another address
    select: onlyPicture,
  });
  if (!xml) return fallback ?? null;
  return (
    <SvgXml
      xml={xml.replaceAll('#191919', icon.primary)}
      override={picture}
      fallback={fallback}
      onError={noop} // the fallback is all that a person needs to see
    />
  );
};

const onlyPicture = (text: string) => (text.includes('<svg') && hasWholePaths(text) ? text : undefined);
