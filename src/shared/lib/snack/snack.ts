import {createEvent} from 'effector';
import {createAppStore} from '../store';

export type SnackType = 'error' | 'warning' | 'success' | 'info';

export type SnackOptions = {
  message: string;
  type?: SnackType;
  /** How long it stays, in milliseconds. */
  duration?: number;
  /** Goes at the next touch on the app's content. */
  hideAfterInteraction?: boolean;
  closable?: boolean;
  /** Where it slides in from. */
  offset?: number;
  /** Offers "Обновить", which calls `onAction`. */
  withUpdate?: boolean;
  onAction?: () => void;
  onPress?: () => void;
};

export type Notification = {id: number; payload: SnackOptions};

const post = createEvent<SnackOptions>();

/** Posts a short message from anywhere in the app. Messages show one after the other. */
export const Snack = {
  error: postAs('error'),
  info: postAs('info'),
  warn: postAs('warning'),
};

/** For a message that goes at the next touch on the app's content. */
export const untilTouched = {hideAfterInteraction: true};

/** For news that presses in a row bring again and again: while it is on show, or waits for that, it is not posted anew. */
export const tellOnce = (options: Omit<SnackOptions, 'type'>) => {
  if (!findSnack(options.message)) Snack.info(options);
};

const findSnack = (message: string) =>
  $notifications.getState().find(({payload}) => payload.message === message);

const TRY_LATER = 'Произошла ошибка, повторите позже.';

/** Failures that follow each other more slowly are those of several tries. */
const AT_ONCE_MS = 1000;

let toldToTryLater = 0;

/**
 * For a failure that may have gone by the next try. Of several at once, as in an outage, it tells once; of a try that
 * fails again it tells anew, also while the last message is still there.
 */
export const tellToTryLater = () => {
  const last = findSnack(TRY_LATER);
  if (last && Date.now() - toldToTryLater < AT_ONCE_MS) return;
  toldToTryLater = Date.now();
  if (last) cancelSnack(last.id);
  Snack.error({message: TRY_LATER});
};

/** The snack with this id is done; without an id, the one on screen. A snack that has gone already takes no other along. */
export const shiftSnack = createEvent<number | undefined>();

/** The user has touched the app's content. */
export const interaction = createEvent<unknown>();

/** The user tries again what has failed: the failure that is on show speaks of the last try. */
export const tryAgain = createEvent();

/** Takes back the snack with this id; without an id, all. */
export const cancelSnack = createEvent<number | undefined>();

/** Where snacks slide in from that don't say it themselves. For callers of their own. */
export const setDefaultOffset = createEvent<number>();

export const $defaultOptions = createAppStore<Pick<SnackOptions, 'offset'>>({}).on(
  setDefaultOffset,
  (_, offset) => ({offset}),
);

let lastId = 0;

/** Nobody reads a message sooner: a touch that comes at once is the second tap of a double tap. */
const READING_MS = 500;

let shown: {id?: number; since: number} = {since: 0};

/** Oldest first; the first is on screen. */
export const $notifications = createAppStore<Notification[]>([])
  .on(post, (queue, payload) => [...queue, {id: ++lastId, payload}])
  .on(shiftSnack, (queue, id = queue[0]?.id) => without(queue, snack => snack.id === id))
  .on(cancelSnack, (queue, id) => without(queue, snack => id === undefined || snack.id === id))
  .on(tryAgain, queue => (queue[0]?.payload.type === 'error' && isRead() ? queue.slice(1) : queue))
  // Those that wait have not been seen yet.
  .on(interaction, queue => (queue[0]?.payload.hideAfterInteraction && isRead() ? queue.slice(1) : queue));

$notifications.watch(([first]) => {
  if (first?.id !== shown.id) shown = {id: first?.id, since: Date.now()};
});

function isRead() {
  return Date.now() - shown.since >= READING_MS;
}

function postAs(type: SnackType) {
  return (options: Omit<SnackOptions, 'type'>) => void post({...options, type});
}

// The same list when nothing goes, so that a touch redraws nothing.
function without(queue: Notification[], isGone: (snack: Notification) => boolean | undefined) {
  return queue.some(isGone) ? queue.filter(snack => !isGone(snack)) : queue;
}
