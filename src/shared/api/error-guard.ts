import {type AxiosError, isAxiosError, isCancel} from 'axios';
import {tellToTryLater} from '@/shared/lib/snack';
import type {ResponseCodeModel} from './enumerations';

/** The body of a failing answer. `code` is open text: the cloud also sends codes that nobody has told of. */
export type ErrorModel = {
  code: string;
  message: string;
  debug: string;
  payload: {otpAttemptsRemain?: number; resendOtpTimeout?: number} | null;
};

type ErrorCode =
  | ResponseCodeModel
  | 'InvalidAttemptToken'
  | 'InvalidRegistrationToken'
  | 'RecoveryTokenNotFound'
  | 'TimeoutExceeded';

type Handler = (error: AxiosError<ErrorModel>) => unknown;

type ByCode = {[Code in ErrorCode | 'otherwise']?: Handler};

/**
 * What each failure does: by status, and where it matters by the code that the cloud gives as the reason.
 *
 *     {404: showNothing, 422: {OtpMismatchError: showAttempts, otherwise: askForNewCode}}
 *
 * What the table doesn't take goes to the defaults. If they have nothing for it either, a person who pressed for the
 * request reads that it failed: silence is only for what a table lists.
 */
export type ErrorHandlers = {
  [status: number]: Handler | ByCode;
  /** A failed request that no other entry takes, with an answer or without. */
  httpClient?: Handler;
  /** Whatever no other entry takes. */
  unknown?: (error: unknown) => void;
};

/**
 * Fits a table with misspelt codes too, for `KnownCodes` to find them. Were it refused here, the compiler would look at a
 * table without codes in its place, and find nothing.
 */
type AnyCodes = Omit<ErrorHandlers, number> & {[status: number]: Handler | {[code: string]: Handler}};

/** The compiler lets a table from a variable have unknown keys. Here they are errors: nobody would call their handlers. */
type KnownCodes<Table> = {
  [Status in keyof Table]: Table[Status] extends Handler
    ? unknown
    : {[Code in Exclude<keyof Table[Status], keyof ByCode>]: never};
};

let defaults: ErrorHandlers = {};

/** Sets what happens to the failures that a caller has no entry for. */
export const initDefaultErrorHandlers = (handlers: ErrorHandlers) => {
  defaults = handlers;
};

/** Makes the failure callback of a request. Without a table everything is left to the defaults. */
export const apiErrorGuard =
  <Table extends AnyCodes>(handlers?: Table & KnownCodes<Table>) =>
  (error: unknown): unknown => {
    const handle = handlerOf(error, handlers ?? {});
    if (!handle || isCancel(error)) return; // nobody waits any more
    taken.add(error as object);
    return handle(error as AxiosError<ErrorModel>);
  };

/** The failures that somebody has dealt with. */
const taken = new WeakSet<object>();

/** For what a person pressed, once its callbacks have run: silence would look like success. */
export const reportUntaken = (error: unknown) => {
  if (!isCancel(error) && !taken.has(error as object)) tellToTryLater();
};

export const isHttpClientErrorGuard = (error: unknown): error is AxiosError<ErrorModel> =>
  isAxiosError(error);

/** Whether the cloud has answered with one of these. */
export const hasStatus = (error: unknown, ...statuses: number[]) =>
  isHttpClientErrorGuard(error) && statuses.includes(error.response?.status ?? 0);

/** Whether the same request may succeed a little later: the cloud is out of reach, in trouble, or wants fewer of them. */
export const isTemporary = (error: unknown) => {
  if (!isHttpClientErrorGuard(error) || isCancel(error)) return false;
  const status = error.response?.status;
  return status === undefined || status >= 500 || [408, 418, 429].includes(status);
};

const handlerOf = (error: unknown, own: ErrorHandlers) => {
  if (!isHttpClientErrorGuard(error)) return own.unknown ?? defaults.unknown;
  return (
    byStatus(own, error) ??
    byStatus(defaults, error) ??
    own.httpClient ??
    own.unknown ??
    defaults.httpClient ??
    defaults.unknown
  );
};

const byStatus = (table: ErrorHandlers, {response}: AxiosError<ErrorModel>): Handler | undefined => {
  const entry = ownEntry(table, response?.status ?? 0);
  return typeof entry === 'object' ? (ownEntry(entry, response?.data?.code ?? '') ?? entry.otherwise) : entry;
};

// The cloud's word may be any, such as "constructor".
const ownEntry = <Entry>(table: {[key: number | string]: Entry}, key: number | string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;
