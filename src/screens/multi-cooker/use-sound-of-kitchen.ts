/*
 * Asks an appliance that hides its sound setting for it, shortly after the screen has focus, and
 * passes the answer to onHeard.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import type {Link} from '@/entities/link';
import {factsOf, type MultiCookerSeries} from '@/entities/multi-cooker';
import {useHandler} from '@/shared/lib/handlers';
import {getPropBoolean} from '@/shared/lib/props';

/** The multi-kitchen tells of its sound only when it is asked for that, and not at once. */
const WAIT_MS = 500;

export const useSoundOfKitchen = (
  series: MultiCookerSeries | null,
  link: Link,
  onHeard: (isSound: boolean) => void,
) => {
  const isFocused = useIsFocused();
  // The question comes due again whenever focus or the command returns.
  const isDue = factsOf(series).hidesSound && isFocused && link.can('GetisSound');
  const ask = useHandler(async () => {
    const isSound = getPropBoolean(await link.send('GetisSound'), 'isSound');
    // A reply without isSound is dropped, so the known setting stays.
    if (isSound !== undefined) onHeard(isSound);
  });
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(ask, WAIT_MS);
    // Losing focus within the 500 ms cancels the question.
    return () => clearTimeout(timer);
  }, [isDue, ask]);
};
