/*
 * Shows a profile not yet filled in, so a submission carries all fields; the weight target is not
 * used by the form.
 */
import {noop} from '@/shared/lib/handlers';
import {WeightProfile, type WeightProfileProps} from './weight-profile';

export default {
  title: 'pages/WeightProfile',
  component: WeightProfile,
  args: {
    biometricProfile: {
      bodyType: 'NORMAL',
      isBioProfileFilled: false,
      weightTarget: {value: 70000, status: 'SET'},
    },
    isDataSending: false,
    setSubmitButton: noop,
  },
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const WeightProfileStory = (args: WeightProfileProps) => <WeightProfile {...args} />;
