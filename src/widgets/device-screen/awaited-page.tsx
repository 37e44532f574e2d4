import {useEffect, useState} from 'react';
import {fetchTuyaDevice} from '@/entities/tuya';
import {startPatience} from '@/shared/lib/while-in-front';
import {ApplianceSkeleton} from '@/shared/ui/templates';
import {NotRead} from './not-read';

const PATIENCE_MS = 5000;

/**
 * Stands in the place of a further page until its Tuya appliance has told what there is to show. One that is out of reach
 * may never do so: then the page says it, and the appliance can be asked again.
 */
export const AwaitedPage = () => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (isOverdue) return;
    return startPatience(() => setIsOverdue(true), PATIENCE_MS);
  }, [isOverdue]);
  const askAgain = () => {
    setIsOverdue(false);
    fetchTuyaDevice();
  };
  return isOverdue ? <NotRead onRetry={askAgain} /> : <ApplianceSkeleton />;
};
