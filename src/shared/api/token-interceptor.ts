import type {AxiosError, AxiosResponse} from 'axios';
import {tryAgain} from '@/shared/lib/snack';
import {$sessionNumber} from '@/shared/lib/store';
import {foreground} from '@/shared/platform/foreground';
import {BASE_PATH} from './configuration';
import {isTemporary} from './error-guard';
import {httpClient} from './http-client';
import {operations} from './operations';
import {install, type SentRequest, sessionEnded} from './pipeline';
import {
  type Refused,
  type Renewal,
  type RenewalEffect,
  type RenewalEvent,
  renewTokens,
} from './token-renewal';

type Tokens = {
  getAccessToken(): Promise<{accessToken?: string}>;
  /**
   * Asks the cloud for new tokens in place of the refused one, and stores them. If the user signs out before the answer,
   * the request fails and there is nothing to store. Signing out while they are being stored shows in `$sessionNumber`.
   */
  refreshTokens(refusedToken?: string): Promise<{accessToken: string}>;
  /** Clears the session whose tokens could not be renewed. */
  logout(): void;
};

type Waiting = Refused & {
  sent: SentRequest;
  answer(response: Promise<AxiosResponse>): void;
};

/** Gives every request to the cloud the user's token, and renews the tokens when the cloud refuses one. */
export const tokenInterceptor = ({getAccessToken, refreshTokens, logout}: Tokens) => {
  let renewal: Renewal<Waiting> = {session: $sessionNumber.getState(), waiting: []};

  const happen = (event: RenewalEvent<Waiting>) => {
    const [next, effects] = renewTokens(renewal, event);
    renewal = next;
    effects.forEach(run);
  };

  const run = (effect: RenewalEffect<Waiting>) => {
    switch (effect.type) {
      case 'renew':
        return renew(effect.session, tokenOf(effect.request.sent));
      case 'sendAgain':
        return effect.request.answer(sendAgain(effect.request.sent, effect.accessToken));
      case 'fail':
        // One of its own, since the app notes on a failure that a person has been told.
        return effect.request.answer(Promise.reject(Object.create(effect.error as object)));
      case 'logout':
        return logout();
    }
  };

  const renew = (session: number, refusedToken?: string) => {
    refreshTokens(refusedToken).then(
      ({accessToken}) => happen({type: 'renewed', session, accessToken}),
      error => {
        const answeredAt = error.response ? Date.now() : undefined;
        happen({type: 'failed', session, error, isFinal: !isTemporary(error), answeredAt});
      },
    );
  };

  $sessionNumber.updates.watch(next => {
    // At start nobody waits yet, and the error would load all of axios before the first screen.
    const error = renewal.waiting.length > 0 ? sessionEnded() : undefined;
    happen({type: 'sessionEnded', next, error});
  });
  tryAgain.watch(() => happen({type: 'triedAgain'}));
  foreground.onChange(isInFront => isInFront && happen({type: 'triedAgain'}));

  install({
    token: async request => {
      if (!isToCloud(request) || request.headers.has('Authorization')) return;
      const {accessToken} = await getAccessToken();
      if (accessToken) authorize(request, accessToken);
    },
    refusal: refusal => new Promise(answer => happen({type: 'refused', request: waiting(refusal, answer)})),
  });
};

const isToCloud = ({url}: SentRequest) => url?.startsWith(`${BASE_PATH}/`);

const authorize = (request: SentRequest, accessToken: string) =>
  request.headers.set('Authorization', `Bearer ${accessToken}`);

const tokenOf = ({headers}: SentRequest) => headers.get('Authorization')?.toString().replace('Bearer ', '');

/** Requests that begin, renew or end a session: when they are refused, the tokens of the present one may still be good. */
const neverRenewed = new Set(Object.keys(operations.AuthorizationApi));

const waiting = (refusal: AxiosError, answer: Waiting['answer']): Waiting => {
  const sent = refusal.config as SentRequest;
  const {operation = '', session = 0, isSentAgain = false} = sent.cloud ?? {};
  return {
    refusal,
    sent,
    answer,
    session,
    operation,
    at: Date.now(),
    isSentAgain,
    isLast: neverRenewed.has(operation),
  };
};

const sendAgain = (sent: SentRequest, accessToken: string) => {
  authorize(sent, accessToken);
  return httpClient.request({...sent, cloud: {...sent.cloud, isSentAgain: true}} as SentRequest);
};
