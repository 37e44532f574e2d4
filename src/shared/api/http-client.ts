import axios, {type InternalAxiosRequestConfig} from 'axios';

/**
 * The one client through which every request to the cloud leaves. Nothing else goes through it, since it carries the
 * user's token: pictures and files of other hosts are fetched without it.
 */
export const httpClient = axios.create({
  timeout: 30_000,
  // Bodies come ready to send. Null where there is none: the client would otherwise take "Content-Type" away.
  transformRequest: body => body ?? null,
});

/** What an operation notes on its request. */
export type CloudMark = {
  operation: string;
  /** The session in which it was asked. */
  session: number;
  isSentAgain?: boolean;
};

export type SentRequest = InternalAxiosRequestConfig & {cloud?: CloudMark};
