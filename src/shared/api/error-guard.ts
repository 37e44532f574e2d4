import axios, {type AxiosError} from 'axios';

/** The body of a failing answer. `code` is open text: the cloud also sends codes that `ResponseCodeModel` lacks. */
export type ErrorModel = {
  code: string;
  message: string;
  debug: string;
  payload: {otpAttemptsRemain?: number; resendOtpTimeout?: number} | null;
};

type Handler = (error: AxiosError<ErrorModel>) => unknown;

/**
 * What each failure does: by status, and where it matters by the code that the cloud gives as the reason.
 *
 *     {404: showNothing, 422: {OtpMismatchError: showAttempts, otherwise: askForNewCode}}
 *
 * A code that its status does not list does nothing, unless there is an `otherwise`.
 */
export type ErrorHandlers = {
  [status: number]: Handler | {[code: string]: Handler};
  /** A failed request whose status has no entry, or that got no answer. */
  httpClient?: Handler;
  /** Whatever no other entry takes. */
  unknown?: (error: unknown) => void;
};

let defaults: ErrorHandlers = {};

/** Sets what happens to the failures that a caller has no entry for. */
export const initDefaultErrorHandlers = (handlers: ErrorHandlers) => {
  defaults = handlers;
};

/** Makes the failure callback of a request. An empty table leaves everything to the defaults. */
export const apiErrorGuard =
  (handlers: ErrorHandlers = {}) =>
  (error: unknown): unknown => {
    const table = {...defaults, ...handlers};
    if (isHttpClientErrorGuard(error)) {
      const {status, data} = error.response ?? {};
      const handle = byStatus(table, status, data?.code) ?? table.httpClient;
      if (handle) return handle(error);
    }
    table.unknown?.(error);
  };

export const isHttpClientErrorGuard = (error: unknown): error is AxiosError<ErrorModel> =>
  axios.isAxiosError(error);

/** Whether the request never reached the cloud, or its answer the phone. */
export const gotNoAnswer = (error: unknown): error is AxiosError<ErrorModel> =>
  isHttpClientErrorGuard(error) && !error.response && !axios.isCancel(error);

/** For what a person pressed, where silence would look like success: no answer counts as one that came too late. */
export const reportNoAnswer = (error: unknown) => {
  if (gotNoAnswer(error)) byStatus(defaults, 408)?.(error);
};

const byStatus = (table: ErrorHandlers, status = 0, code = ''): Handler | undefined => {
  const entry = ownEntry(table, status);
  return typeof entry === 'object' ? (ownEntry(entry, code) ?? entry.otherwise ?? doNothing) : entry;
};

const ownEntry = <Entry>(table: {[key: number | string]: Entry}, key: number | string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;

const doNothing = () => undefined;
