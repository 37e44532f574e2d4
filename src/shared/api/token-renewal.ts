/** A request that the cloud answered with 401. */
export type Refused = {
  /** The 401. */
  refusal: unknown;
  /** The session in which it was asked. */
  session: number;
  /** The name of the operation. */
  operation: string;
  /** When it was refused, in ms. */
  at: number;
  isSentAgain: boolean;
  /** New tokens would not help it: it asks for them itself, or begins or ends a session. */
  isLast: boolean;
};

export type Renewal<Request> = {
  session: number;
  /** Who waits for new tokens, the one that started the renewal first. Without any, no renewal is under way. */
  waiting: Request[];
  /** The operations that refused the new tokens too, and when. */
  unhelped?: Record<string, number>;
  trouble?: Trouble;
};

/** The cloud answers, but can't renew tokens. */
type Trouble = {
  /** In a row. */
  failures: number;
  error: unknown;
  /** When it may be asked again, in ms. */
  until: number;
};

/** A service that refuses every token would have them renewed with each reading. */
const UNHELPED_MS = 5 * 60_000;

export type RenewalEvent<Request> =
  | {type: 'refused'; request: Request}
  | {type: 'renewed'; session: number; accessToken: string}
  /**
   * `isFinal`: the cloud takes the session for ended. A cloud that is down says nothing about it.
   * `answeredAt`: in ms, where the cloud itself has said that it failed.
   */
  | {type: 'failed'; session: number; error: unknown; isFinal: boolean; answeredAt?: number}
  /** A person repeats what has failed, or comes back to the app. */
  | {type: 'triedAgain'}
  | {type: 'sessionEnded'; next: number; error: unknown};

export type RenewalEffect<Request> =
  /** `request`: the one whose token was refused. */
  | {type: 'renew'; session: number; request: Request}
  | {type: 'sendAgain'; request: Request; accessToken: string}
  | {type: 'fail'; request: Request; error: unknown}
  | {type: 'logout'};

/**
 * The rules by which tokens are renewed: once for all the requests refused meanwhile, each of which is sent again at
 * most once. An operation that new tokens did not help asks for no others for a while, and a cloud that fails to renew
 * them is asked less and less often, unless a person tries again: it may be well by then. What a renewal brings after its
 * session has ended counts for nothing.
 */
export const renewTokens = <Request extends Refused>(
  renewal: Renewal<Request>,
  event: RenewalEvent<Request>,
): [Renewal<Request>, RenewalEffect<Request>[]] => {
  const {session, waiting} = renewal;
  if (event.type === 'refused') return refuse(renewal, event.request);
  if (event.type === 'triedAgain')
    return [{...renewal, trouble: renewal.trouble && {...renewal.trouble, until: 0}}, []];
  if (event.type === 'sessionEnded')
    return [{session: event.next, waiting: []}, failAll(waiting, event.error)];
  if (event.session !== session) return [renewal, []];
  const idle = {...renewal, waiting: [], trouble: undefined};
  if (event.type === 'failed') {
    const next = {...idle, trouble: troubleAfter(event, renewal.trouble)};
    return [next, [...failAll(waiting, event.error), ...(event.isFinal ? [{type: 'logout'} as const] : [])]];
  }
  const inOrder = [...waiting.slice(1), ...waiting.slice(0, 1)];
  return [idle, inOrder.map(request => ({type: 'sendAgain', request, accessToken: event.accessToken}))];
};

const troubleAfter = (
  {error, answeredAt}: {error: unknown; answeredAt?: number},
  before?: Trouble,
): Trouble | undefined => {
  if (answeredAt === undefined) return before;
  const failures = (before?.failures ?? 0) + 1;
  const pause = failures < 3 ? 0 : Math.min(10_000 * 2 ** (failures - 3), 30_000);
  return {failures, error, until: answeredAt + pause};
};

const refuse = <Request extends Refused>(
  renewal: Renewal<Request>,
  request: Request,
): [Renewal<Request>, RenewalEffect<Request>[]] => {
  const {session, waiting, unhelped = {}, trouble} = renewal;
  const {operation, at, isSentAgain} = request;
  const failed = failAll([request], request.refusal);
  if (request.isLast || request.session !== session) return [renewal, failed];
  if (isSentAgain) return [{...renewal, unhelped: {...unhelped, [operation]: at}}, failed];
  const isHopeless = at - (unhelped[operation] ?? Number.NEGATIVE_INFINITY) < UNHELPED_MS;
  if (isHopeless && waiting.length === 0) return [renewal, failed];
  if (trouble && at < trouble.until) return [renewal, failAll([request], trouble.error)];
  return [
    {...renewal, waiting: [...waiting, request]},
    waiting.length ? [] : [{type: 'renew', session, request}],
  ];
};

const failAll = <Request>(requests: Request[], error: unknown): RenewalEffect<Request>[] =>
  requests.map(request => ({type: 'fail', request, error}));
