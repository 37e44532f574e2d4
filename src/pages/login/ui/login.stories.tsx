/*
 * Shows the login page for country RU with nothing loading, and logs each of its four callbacks as
 * an action.
 */
import {Login, type LoginProps} from './login';

export default {
  title: 'pages/Login',
  component: Login,
  args: {initialCountry: 'RU', initialPhone: '', isLoading: false},
  argTypes: {
    onAgreementPress: {action: 'onAgreementPress'},
    onLogin: {action: 'onLogin'},
    onRecoverPassword: {action: 'onRecoverPassword'},
    onRegister: {action: 'onRegister'},
  },
};

export const LoginStory = (args: LoginProps) => <Login {...args} />;
