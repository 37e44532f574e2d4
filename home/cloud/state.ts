import type {Device, User} from '../user';

type Session = {user: User; access: string; refresh: string; logout: string; isExpired: boolean};

type Code = {attemptToken: string; phoneNumber: string; otp: string; attemptsLeft: number; sentAt: number};

type Answer = {status: number; body?: unknown};

/** What the cloud remembers between requests, and how a test gets in its way. */
export const createCloudState = () => {
  const planned = new Map<string, Answer[]>();
  return {
    sessions: [] as Session[],
    /** Who goes on with tokens of an earlier home. By default nobody. */
    ownerOfUnknownTokens: undefined as User | undefined,
    /** Every request so far, as "POST /v1/login". */
    asked: [] as string[],
    /** A cloud that is down closes the line without an answer. */
    isDown: false,

    /** How long a gateway needs for a command, in milliseconds. */
    gatewayTakes: (_command: string) => 0,

    /** Asks for a captcha wherever it may. */
    isCaptchaAsked: false,
    /** Tokens of solved captchas; each serves once. */
    captchaTokens: new Set<string>(),

    /** The codes sent so far. */
    codes: [] as Code[],
    /** The rules for codes; times in seconds. */
    otp: {attempts: 3, resendTimeout: 60, duration: 300},
    /** Where the text messages with the codes go. A test delivers them itself. */
    sendText: (_text: string): void => undefined,
    /** Those sent by e-mail, for an account on the Tuya platform. */
    emailCodes: [] as {attemptToken: string; email: string; otp: string; attemptsLeft: number}[],
    /** Phones whose owner gave the code, by the token that proves it. */
    provenPhones: new Map<string, string>(),

    /** What users have written to the maker's support. */
    supportRequests: [] as {user: User; email: string; text: string; attachments: File[]}[],

    /** Whose notifications go to which phone. */
    pushTokens: new Map<string, User>(),

    /** The next request of this kind gets this answer, whatever it asks. */
    answerNext(operation: string, status: number, body?: unknown) {
      planned.set(operation, [...(planned.get(operation) ?? []), {status, body}]);
    },
    takePlanned: (operation: string) => planned.get(operation)?.shift(),

    history: [] as {id: string; deviceId: string; name: string; date: string; code: number}[],
    /** The devices that somebody may share who has the token. */
    invitations: new Map<string, Device>(),

    expireTokens() {
      for (const session of this.sessions) session.isExpired = true;
    },
  };
};
