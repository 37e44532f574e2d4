/*
 * Storybook story that shows the modal open with RU selected; isVisible is a fixed arg, so closing
 * only logs the actions.
 */
import {PhoneCodesModal, type PhoneCodesModalProps} from './phone-codes-modal';

export default {
  title: 'features/phone-code-select/PhoneCodesModal',
  component: PhoneCodesModal,
  args: {selectedIsoCode: 'RU', isVisible: true},
  argTypes: {onSelect: {action: 'onSelect'}, onClose: {action: 'onClose'}},
};

export const PhoneCodesModalStory = (args: PhoneCodesModalProps) => <PhoneCodesModal {...args} />;
