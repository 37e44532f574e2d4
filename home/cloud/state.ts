import type {User} from '../world';

export type Session = {user: User; access: string; refresh: string; logout: string; isExpired: boolean};

type Answer = {status: number; body?: unknown};

/** What the cloud remembers between requests, and how a test gets in its way. */
export const createCloudState = () => {
  const planned = new Map<string, Answer[]>();
  return {
    sessions: [] as Session[],
    /** Every request so far, as "POST /v1/login". */
    asked: [] as string[],
    /** A cloud that is down closes the line without an answer. */
    isDown: false,

    /** The next request of this kind gets this answer, whatever it asks. */
    answerNext(operation: string, status: number, body?: unknown) {
      planned.set(operation, [...(planned.get(operation) ?? []), {status, body}]);
    },
    takePlanned: (operation: string) => planned.get(operation)?.shift(),

    expireTokens() {
      for (const session of this.sessions) session.isExpired = true;
    },
  };
};
