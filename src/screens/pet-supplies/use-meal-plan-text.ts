import {useEffect, useRef, useState} from 'react';
import {useHandler} from '@/shared/lib/handlers';
import {useThrottle} from '@/shared/lib/rate-limit';

const PAUSE_MS = 1000;

/**
 * The feeder's meal plans as the user has just left them. Of quick changes the first is sent at once, and after a pause
 * the newest; whatever is not sent yet goes out when the page closes.
 */
export const useMealPlanText = (reported: string, send: (text: string) => void) => {
  const [text, setText] = useState(reported);
  const unsent = useRef<string>(undefined);

  useEffect(() => {
    // An answer to an earlier change would undo the later ones.
    if (unsent.current === undefined) setText(reported);
  }, [reported]);

  const sendNow = useHandler(() => {
    if (unsent.current === undefined) return;
    send(unsent.current);
    unsent.current = undefined;
  });
  const sendInTurn = useThrottle(sendNow, PAUSE_MS);
  useEffect(() => sendNow, [sendNow]);

  const change = (sendIt: () => void) => (changed: string) => {
    setText(changed);
    unsent.current = changed;
    sendIt();
  };
  return {text, changeNow: change(sendNow), changeInTurn: change(sendInTurn)};
};
