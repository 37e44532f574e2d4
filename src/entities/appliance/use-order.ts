import {useEffect, useRef, useState} from 'react';
import type {Link} from '@/entities/link';
import {tellToTryLater} from '@/shared/lib/snack';
import type {Step} from './step';
import {runSteps} from './steps';

type Options<Wish> = {
  link: Link;
  /** What has to be sent. What it depends on is asked by the link that it is given; null when the appliance is silent. */
  steps: (wish: Wish, link: Link) => Promise<Step[] | null>;
  onDone: (wish: Wish) => void;
  /** Where the page is of no more use once the appliance has said no. */
  onRefused?: () => void;
};

/**
 * An order by itself, for a page that shows no state of the appliance. It is carried out even when the page has gone, but
 * then nobody hears of it.
 */
export const useOrder = <Wish>({link, steps, onDone, onRefused}: Options<Wish>) => {
  const [isUnderWay, setIsUnderWay] = useState(false);
  const isBusy = useRef(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const order = async (wish: Wish) => {
    if (isBusy.current) return; // a second press may come before the page shows that it is
    isBusy.current = true;
    setIsUnderWay(true);
    const ending = await runSteps(link, link => steps(wish, link));
    isBusy.current = false;
    if (!isOpen.current) return;
    setIsUnderWay(false);
    if (ending === 'done') return onDone(wish);
    if (link.carrier !== 'cloud') tellToTryLater(); // that link tells what the cloud has answered
    if (ending === 'refused') onRefused?.();
  };
  return {order, isUnderWay};
};
