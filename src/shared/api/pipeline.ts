import {AxiosError, type AxiosResponse, CanceledError, type InternalAxiosRequestConfig} from 'axios';
import {$sessionNumber} from '@/shared/lib/store';
import {foreground} from '@/shared/platform/foreground';
import {getCommonHeaders} from './common-headers';
import {unusable} from './read-answer';

/** What an operation notes on its request. */
export type CloudMark = {
  operation: string;
  /** The session in which it was asked. */
  session: number;
  isSentAgain?: boolean;
};

export type SentRequest = InternalAxiosRequestConfig & {
  cloud?: CloudMark;
  /** In ms. */
  sentAt?: number;
};

type Stage = (request: SentRequest) => void | Promise<void>;

type Pipeline = {
  /** Every request passes these three one after the other, in this order, whichever was installed first. */
  token?: Stage;
  headers?: Stage;
  address?: Stage;
  /** Answers in place of a 401. */
  refusal?: (refusal: AxiosError) => Promise<AxiosResponse>;
};

const pipeline: Pipeline = {};

/** Each stage has one place: a later one takes it over. */
export const install = (stages: Pipeline) => Object.assign(pipeline, stages);

/** Lets every request leave for the address that `urlResolver` gives at that moment. */
export const environmentInterceptor = ({urlResolver}: {urlResolver: (url: string) => string}) =>
  install({
    address: request => {
      if (request.url) request.url = urlResolver(request.url);
    },
  });

/** Adds the common headers. Those that the request brings win. */
export const headersInterceptor = () =>
  install({headers: request => void request.headers.set(getCommonHeaders(), false)});

/** The failure of what was asked in a session that has ended. Like all that was cancelled, it shows nothing. */
export const sessionEnded = () => new CanceledError('The session in which this was asked has ended');

/** A web page in place of the answer, as of a hotel's Wi-Fi that wants a sign-in. Any other text is the cloud's own. */
const isPage = ({data, headers}: AxiosResponse) =>
  typeof data === 'string' &&
  data !== '' &&
  (/^\s*</.test(data) || /text\/html/.test(String(headers['content-type'])));

/** What every request passes before it leaves. */
export const prepare = async (request: SentRequest) => {
  for (const stage of [pipeline.token, pipeline.headers, pipeline.address]) await stage?.(request);
  request.sentAt = Date.now();
  return request;
};

export const takeAnswer = (answer: AxiosResponse) => {
  if (isOfThePast(answer.config)) throw sessionEnded();
  if (isPage(answer)) throw unusable(answer);
  return answer;
};

export const takeFailure = (failure: AxiosError) => {
  if (isOfThePast(failure.config)) throw sessionEnded();
  if (isLate(failure)) failure.code = AxiosError.ECONNABORTED;
  if (failure.response?.status !== 401 || !pipeline.refusal) throw failure;
  return pipeline.refusal(failure);
};

/** Asked in a session that has ended since. */
function isOfThePast(request?: SentRequest) {
  return request?.cloud !== undefined && request.cloud.session !== $sessionNumber.getState();
}

/** When the app last came to the front or left it. */
let turnedAt = 0;
foreground.onChange(() => {
  turnedAt = Date.now();
});

/** Android calls a time-out a lost line. What was under way as the phone went into the pocket, or came out, is one. */
function isLate({code, config}: AxiosError) {
  const {timeout = 0, sentAt = 0}: Partial<SentRequest> = config ?? {};
  return (
    code === AxiosError.ERR_NETWORK && timeout > 0 && sentAt >= turnedAt && Date.now() - sentAt >= timeout
  );
}
