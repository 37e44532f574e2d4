/** "CREATE" while signing up, "RECOVER" while recovering a password. */
export type AccountFlowType = 'CREATE' | 'RECOVER';

/** The screens of the app that nobody has signed in to. */
export type AccountRoutes = {
  login: undefined;
  recovery: undefined;
  signUp: undefined;
  confirmation: {type: AccountFlowType};
  accountPasswordCreate: {type: AccountFlowType};
  recoverySuccess: undefined;
  accountNotFound: undefined;
  accountAlreadyExists: undefined;
  captcha: undefined;
  accountPersonalCreate: undefined;
};
