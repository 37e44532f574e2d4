/*
 * Storybook story for the phone entry page, titled as for registration, with RU chosen and no
 * phone; both handlers are logged.
 */
import {AccountPhoneEnter, type AccountPhoneEnterProps} from './account-phone-enter';

export default {
  title: 'pages/AccountPhoneEnter',
  component: AccountPhoneEnter,
  args: {headerTitle: 'Регистрация', initialCountry: 'RU', initialPhone: '', isLoading: false},
  argTypes: {onAgreementPress: {action: 'onAgreementPress'}, onSubmit: {action: 'onSubmit'}},
};

export const AccountPhoneEnterStory = (args: AccountPhoneEnterProps) => <AccountPhoneEnter {...args} />;
