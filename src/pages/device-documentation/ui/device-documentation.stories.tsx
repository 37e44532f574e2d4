/*
 * Storybook entry for a device's documents, with one sample manual; pressing its row logs the
 * document as an action.
 */
import {DeviceDocumentation, type DeviceDocumentationProps} from './device-documentation';

export default {
  title: 'ui/pages/DeviceDocumentation',
  component: DeviceDocumentation,
  args: {
    documentations: [
      {
        id: '1',
        name: 'Руководство',
        annotation: 'Чайник VT-A310V',
        documentationUrl: 'https://example.com/manual.pdf',
      },
    ],
  },
  argTypes: {onPress: {action: 'onPress'}},
};

export const DeviceDocumentationStory = (args: DeviceDocumentationProps) => <DeviceDocumentation {...args} />;
