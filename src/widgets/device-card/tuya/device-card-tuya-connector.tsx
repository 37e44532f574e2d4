import type {CardProps} from '../card-props';
import {DeviceCardFrame} from '../frame';
import {useHeldListener} from './use-held-listener';

/** Shows no state of its own, yet keeps the page that it opens live. */
export const DeviceCardTUYAConnector = (props: CardProps) => {
  const {device, ...frame} = props;
  return <DeviceCardFrame {...frame} onCardPress={useHeldListener(props)} />;
};
