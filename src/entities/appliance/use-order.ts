import {useRef, useState} from 'react';
import type {Link} from '@/entities/link';
import {isConnecting} from '@/shared/ble';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {DOUBLE_TAP_MS} from '@/shared/lib/use-deliberate-press';
import type {Step} from './step';
import {runSteps, tellIfLost} from './steps';

type Options<Wish> = {
  link: Link;
  /** What has to be sent. What it depends on is asked by the link that it is given; null when the appliance is silent. */
  steps: (wish: Wish, link: Link) => Promise<Step[] | null>;
  /** What the phone keeps of an order that was obeyed, also when the page has gone. */
  onDone?: (wish: Wish) => void;
  /** Moves on from a page that is of no more use once the appliance has said no. */
  onRefused?: () => void;
};

/**
 * An order by itself, for a page that shows no state of the appliance. Like what is sent to the cloud: it is carried out
 * and told of even when the page has gone, a second press does nothing, and only a page on top moves on.
 */
export const useOrder = <Wish>({link, steps, onDone, onRefused}: Options<Wish>) => {
  const [isUnderWay, setIsUnderWay] = useState(false);
  const isBusy = useRef(false);
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  const whenOnTop = useWhenOnTop();

  const order = async (wish: Wish, goOn?: () => void) => {
    const isDoubleTap = performance.now() - pressedAt.current < DOUBLE_TAP_MS; // the first may be refused already
    if (isBusy.current || isDoubleTap) return;
    pressedAt.current = performance.now();
    isBusy.current = true;
    setIsUnderWay(true);
    const ending = await runSteps(link, link => steps(wish, link));
    isBusy.current = false;
    setIsUnderWay(false);
    if (ending === 'done') {
      onDone?.(wish);
      if (goOn) whenOnTop(goOn);
      return;
    }
    tellIfLost(link, ending);
    if (ending === 'refused' && onRefused) whenOnTop(onRefused);
  };
  return {order, isUnderWay: isUnderWay || isConnecting(link)};
};
