import {RouteStack, type RouteTable} from '@/shared/ui/stack';
import {CaptchaScreen} from './captcha';
import {ConfirmationScreen} from './confirmation';
import {LoginScreen} from './login-screen';
import {AccountPasswordCreateScreen} from './password-create-screen';
import {AccountPersonalCreateScreen} from './personal-create-screen';
import {RecoveryScreen, SignUpScreen} from './phone-enter-screens';
import {AccountAlreadyExistsScreen, AccountNotFoundScreen, RecoverySuccessScreen} from './result-screens';
import type {AccountRoutes} from './routes';

// The first screen opens the app: the code of the others runs when they are drawn, not before.
const routes: RouteTable<AccountRoutes> = {
  login: {screen: LoginScreen, header: false},
  recovery: {screen: () => <RecoveryScreen />},
  signUp: {screen: () => <SignUpScreen />},
  confirmation: {screen: props => <ConfirmationScreen {...props} />},
  accountPasswordCreate: {screen: props => <AccountPasswordCreateScreen {...props} />},
  recoverySuccess: {screen: () => <RecoverySuccessScreen />, header: false},
  accountNotFound: {screen: () => <AccountNotFoundScreen />, header: false},
  accountAlreadyExists: {
    screen: () => <AccountAlreadyExistsScreen />,
    header: false,
    options: {gestureEnabled: false},
  },
  captcha: {screen: () => <CaptchaScreen />, header: 'SmartCaptcha'},
  accountPersonalCreate: {screen: () => <AccountPersonalCreateScreen />},
};

/** The screens of the app that nobody has signed in to. */
export const AuthNavigatorConnector = () => <RouteStack routes={routes} />;
