import type {OperationName} from './operations';

/** What an example says went wrong. */
type Reason = string | {code: string; payload: object};

/** `reasons` makes an example of each, numbered from "example-1" or under its own name. */
type Refusal = {description: string; schemas?: string[]; reasons?: Reason[] | Record<string, Reason>};

export type Refusals = {[status: number]: Refusal};

const timeout = {408: {description: 'Request Timeout', reasons: ['TimeoutExceeded']}};

/** Of the operations that need a signed-in user: R mostly of those that read, W of those that write. */
export const common: Record<'R' | 'W', Refusals> = {
  R: {
    ...timeout,
    400: {description: 'Bad Request'},
    500: {description: 'InternalServerError'},
    520: {description: 'UnknownError'},
  },
  W: {
    ...timeout,
    400: {description: 'Bad Request'},
    401: {description: 'Unauthorized'},
    403: {description: 'Forbidden'},
    404: {description: 'Not Found'},
    500: {description: 'Internal Server Error'},
  },
};

const failures = (server = 'InternalServerError', unknown = 'UnknownError'): Refusals => ({
  ...timeout,
  500: {description: server, reasons: ['InternalServerError']},
  520: {description: unknown, reasons: ['UnknownError']},
});

const invalid: Refusals = {400: {description: 'ValidationError', reasons: ['ValidationError']}};

const consent = 'ErrorModelPersonalDataConsentError';

const codeRefused = {
  schemas: [
    'ErrorModelOtpMismatchConfirmationError',
    'ErrorModelOtpAttemptsConfirmationLimitError',
    'ErrorModelUserAlreadyRegisteredConfirmation',
  ],
};

const captcha: Refusal = {
  description: 'Bad Request',
  schemas: ['ErrorModel', consent],
  reasons: {CaptchaTokenInvalid: 'CaptchaTokenInvalid'},
};

/** What asks for a one-time code is refused alike. */
const codeAsked: Refusals = {
  400: {...captcha, reasons: {...captcha.reasons, ValidationError: 'ValidationError'}},
  418: {description: 'BlockByIP', schemas: [consent]},
};

const consentOrTooSoon = [consent, 'ErrorModelResendOtpTimeoutErrorRegistration'];

export const ofAccounts: Partial<Record<OperationName, Refusals>> = {
  postV1Login: {
    ...failures('InternalServerError', 'Unknown Error'),
    400: captcha,
    409: {
      description: 'Captcha Challenge Required',
      schemas: [consent],
      reasons: ['CaptchaChallengeRequired'],
    },
    422: {
      description: 'LoginOrPasswordIncorrect',
      schemas: ['ErrorModelLoginOrPasswordIncorrect', consent],
      // The example's name is what saved choices hold, misspelt as it is.
      reasons: {
        LoginOrPassworIncorrect: 'LoginOrPasswordIncorrect',
        PersonalDataConsentError: 'PersonalDataConsentError',
      },
    },
  },
  postV1Registration: {
    ...failures(),
    ...codeAsked,
    409: {
      description: 'CaptchaChallengeRequired',
      schemas: [consent],
      reasons: {CaptchaChallengeRequired: 'CaptchaChallengeRequired'},
    },
    422: {
      description: 'Unprocessable Entity (WebDAV)',
      schemas: consentOrTooSoon,
      reasons: {
        PersonalDataConsentError: 'PersonalDataConsentError',
        ResendOtpTimeoutError: 'ResendOtpTimeoutError',
      },
    },
  },
  postV1RegistrationConfirmation: {
    ...failures(),
    ...invalid,
    404: {description: 'AttemptTokenNotFound', reasons: ['AttemptTokenNotFound']},
    422: {
      ...codeRefused,
      description: 'UserAlreadyRegistered',
      reasons: ['OtpMismatchError', 'OtpAttemptsLimitError', 'UserAlreadyRegistered'],
    },
  },
  postV1RegistrationCompletion: {
    ...failures(),
    ...invalid,
    404: {
      description: 'RegistrationTokenNotFound',
      schemas: ['ErrorModelRegistrationTokenNotFound'],
      reasons: ['RegistrationTokenNotFound'],
    },
    422: {description: 'Unprocessable Entity', reasons: ['InvalidRegistrationToken']},
  },
  postV1Logout: {...failures(), ...invalid},
  postV1AccessRecovery: {
    ...failures('Internal Server Error'),
    ...codeAsked,
    409: {
      description: 'CaptchaChallengeRequired',
      schemas: [consent],
      reasons: ['CaptchaChallengeRequired'],
    },
    422: {
      description: 'PersonalDataConsentError',
      schemas: consentOrTooSoon,
      reasons: ['PersonalDataConsentError', 'ResendOtpTimeoutError'],
    },
  },
  postV1AccessRecoveryConfirmation: {
    ...failures('Internal Server Error'),
    ...invalid,
    404: {description: 'Not Found', reasons: ['UserNotFound', 'AttemptTokenNotFound']},
    422: {
      ...codeRefused,
      description: 'Unprocessable Entity (WebDAV)',
      reasons: [{code: 'OtpMismatchError', payload: {otpAttemptsRemain: 3}}, 'OtpAttemptsLimitError'],
    },
  },
  postV1AccessRecoveryCompletion: {
    ...failures('Internal Server Error'),
    ...invalid,
    404: {description: 'RecoveryTokenNotFound', reasons: ['RecoveryTokenNotFound']},
    422: {description: 'Unprocessable Entity', reasons: ['InvalidRegistrationToken']},
  },
  postV1Refresh: {
    ...failures(),
    ...invalid,
    422: {
      description: 'RefreshTokenInvalid',
      schemas: ['ErrorModelRefreshTokenInvalid'],
      reasons: ['RefreshTokenInvalid'],
    },
  },
};

const messages: Record<string, string> = {
  TimeoutExceeded: 'timeout exceeded',
  InvalidRegistrationToken: 'invalid registration token',
  LoginOrPasswordIncorrect: 'Неверный логин или пароль',
};

/** Undefined has no payload at all; the codes not named here have null. */
const payloads: Record<string, object | undefined> = {
  CaptchaChallengeRequired: undefined,
  PersonalDataConsentError: undefined,
  LoginOrPasswordIncorrect: undefined,
  RegistrationTokenNotFound: undefined,
  RefreshTokenInvalid: undefined,
  ResendOtpTimeoutError: {resendOtpTimeout: 60},
  OtpMismatchError: {otpAttemptsRemain: 5},
};

export const errorBody = (reason: Reason) => {
  const code = typeof reason === 'string' ? reason : reason.code;
  const payload = typeof reason === 'string' ? (code in payloads ? payloads[code] : null) : reason.payload;
  return {
    code,
    message: messages[code] ?? 'string',
    debug: 'string',
    ...(payload !== undefined && {payload}),
  };
};
