import {resetSessionDomainStores} from '@/shared/lib/store';
import {isTemporary} from './error-guard';

/** Tokens that were sent, and of which nobody knows whether they have served, with what was noted before. */
const unanswered = new Map<string, unknown>();
resetSessionDomainStores.watch(() => unanswered.clear());

type Redemption<Answer, Note> = {
  send: () => Promise<Answer>;
  /** What `find` has to know of the time before the first try. */
  note?: () => Promise<Note>;
  /** Looks for what the first try has brought. Gives nothing, or is refused, when there is none. */
  find: (note: Note) => Promise<Answer | undefined>;
};

/** Sends a token that serves once. If a second try is refused, the first may have served, and only its answer was lost. */
export const redeem = async <Answer, Note = undefined>(
  token: string,
  {send, note, find}: Redemption<Answer, Note>,
) => {
  const mayHaveServed = unanswered.has(token);
  if (!mayHaveServed) unanswered.set(token, await note?.());
  const answer = await send().catch(async refusal => {
    throwIfTemporary(refusal);
    const found = mayHaveServed
      ? await find(unanswered.get(token) as Note).catch(throwIfTemporary)
      : undefined;
    unanswered.delete(token);
    if (!found) throw refusal;
    return found;
  });
  unanswered.delete(token);
  return answer;
};

const throwIfTemporary = (failure: unknown) => {
  if (isTemporary(failure)) throw failure;
  return undefined;
};
