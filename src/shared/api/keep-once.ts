import {resetSessionDomainStores} from '@/shared/lib/store';
import {isTemporary} from './error-guard';

/** What was sent, and of which nobody knows whether it was kept. */
const unanswered = new Set<string>();
resetSessionDomainStores.watch(() => unanswered.clear());

type Keeping = {
  send: () => Promise<unknown>;
  /** Asked before a second try. */
  isKept: () => Promise<boolean>;
};

/** Sends something new. A second try keeps nothing twice: the first may have been kept, and only its answer lost. */
export const keepOnce = async (name: string, {send, isKept}: Keeping) => {
  if (!unanswered.has(name) || !(await isKept())) {
    unanswered.add(name);
    await send().catch(failure => {
      if (!isTemporary(failure)) unanswered.delete(name);
      throw failure;
    });
  }
  unanswered.delete(name);
};
