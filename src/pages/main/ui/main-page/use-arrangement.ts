import {useRef, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import type {LocalDevice} from '@/entities/device';
import {useHasSettled} from '@/shared/lib/use-has-settled';

/**
 * Whether the cards lie where they lay a moment ago. Another phone may have removed a device, a banner may have pushed
 * the list down, or a card may have grown: a finger on its way would meet another appliance's switch.
 */
export const useArrangement = (devices: LocalDevice[]) => {
  const heights = useRef(new Map<string, number>());
  const [changes, setChanges] = useState(0);
  /** The list itself goes by the name "list". A card that is scrolled in has not moved. */
  const follow =
    (id: string) =>
    ({nativeEvent}: LayoutChangeEvent) => {
      const {height} = nativeEvent.layout;
      const before = heights.current.get(id) ?? height;
      heights.current.set(id, height);
      if (before !== height) setChanges(count => count + 1);
    };
  const hasSettled = useHasSettled(`${devices.map(({id}) => id)} ${changes}`);
  return {hasSettled, follow};
};
