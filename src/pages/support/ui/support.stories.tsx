/*
 * Shows the support page past its loading state with an address already known; the setter for the
 * submit button does nothing, and submissions appear as actions.
 */
import {noop} from '@/shared/lib/handlers';
import {pickers} from '@/shared/platform/pickers';
import {Support, type SupportProps} from './support';

export default {
  title: 'pages/Support',
  component: Support,
  args: {
    email: 'anna@example.com',
    isLoading: false,
    isSubmittingData: false,
    pickImages: pickers.images,
    setSubmitButton: noop,
  },
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const SupportStory = (args: SupportProps) => <Support {...args} />;
