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

type DefaultHandlers = ErrorHandlers & {
  /** What a person pressed got no answer from the cloud. */
  noAnswer?: Handler;
};

let defaults: DefaultHandlers = {};

/** Sets what happens to the failures that a caller has no entry for. */
export const initDefaultErrorHandlers = (handlers: DefaultHandlers) => {
  defaults = handlers;
};

/** Makes the failure callback of a request. An empty table leaves everything to the defaults. */
export const apiErrorGuard =
  (handlers: ErrorHandlers = {}) =>
  (error: unknown): unknown => {
    const table = {...defaults, ...handlers};
    const handle = isHttpClientErrorGuard(error) ? (byStatus(table, error) ?? table.httpClient) : undefined;
    if (handle) return handle(error as AxiosError<ErrorModel>);
    table.unknown?.(error);
  };

export const isHttpClientErrorGuard = (error: unknown): error is AxiosError<ErrorModel> =>
  axios.isAxiosError(error);

/** For what a person pressed: silence would look as if it had worked. */
export const reportNoAnswer = (error: unknown) => {
  if (isHttpClientErrorGuard(error) && !error.response && !axios.isCancel(error)) defaults.noAnswer?.(error);
};

const byStatus = (table: ErrorHandlers, {response}: AxiosError<ErrorModel>): Handler | undefined => {
  const entry = response && ownEntry(table, response.status);
  if (typeof entry !== 'object') return entry;
  return ownEntry(entry, response?.data?.code ?? '') ?? entry.otherwise ?? doNothing;
};

const ownEntry = <Entry>(table: {[key: number | string]: Entry}, key: number | string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;

const doNothing = () => undefined;
