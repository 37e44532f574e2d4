import {type ComponentType, useEffect, useState} from 'react';
import type {CardProps} from '../card-props';
import {DeviceCardFrame, StatusLine} from '../frame';

/**
 * The card of a family, which runs by the rules of its page. They load with the first such card, so that the app starts
 * without them; until then the card has its frame.
 */
export const liveCard = (load: () => Promise<ComponentType<CardProps>>) => {
  let loaded: ComponentType<CardProps> | null = null;
  return (props: CardProps) => {
    const [Card, setCard] = useState(() => loaded);
    useEffect(() => {
      if (loaded) return;
      const show = (card: ComponentType<CardProps>) => {
        loaded = card;
        setCard(() => card);
      };
      load().then(show, () => undefined); // the server of the page is out of reach: the frame still opens the device
    }, []);
    if (Card) return <Card {...props} />;
    const {device, ...frame} = props;
    return <DeviceCardFrame {...frame}>{device.isShowStatus && <StatusLine />}</DeviceCardFrame>;
  };
};
