import {resetSessionDomainStores} from '@/shared/lib/store';
import {isHttpClientErrorGuard, isTemporary} from './error-guard';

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
    throwIfUndecided(refusal);
    const found = mayHaveServed
      ? await find(unanswered.get(token) as Note).catch(throwIfUndecided)
      : undefined;
    unanswered.delete(token);
    if (!found) throw refusal;
    return found;
  });
  unanswered.delete(token);
  return answer;
};

/** A cloud in trouble, or one that wants a captcha first, has not said yet whether there is something. */
const throwIfUndecided = (failure: unknown) => {
  if (isTemporary(failure) || isCaptchaWanted(failure)) throw failure;
  return undefined;
};

const isCaptchaWanted = (failure: unknown) =>
  isHttpClientErrorGuard(failure) && failure.response?.data?.code === 'CaptchaChallengeRequired';
