/*
 * Shows one setup step in the story browser, with its icon and texts taken from `args`. The button
 * goes in as a child, so it lands in the card, under the caption.
 */
import {IconConnectionOnboarding} from '../../icons';
import {Button} from '../../molecules';
import {DeviceSetupPageTemplate, type DeviceSetupPageTemplateProps} from './device-setup-page-template';

export default {
  title: 'ui/template/DeviceSetupPageTemplate',
  component: DeviceSetupPageTemplate,
  args: {
    title: 'Обновите приложение',
    icon: <IconConnectionOnboarding />,
    subtitle: 'Мы кое-что улучшили и исправили ошибки, чтобы приложение работало без проблем',
  },
};

export const DeviceSetupPageTemplateStory = (args: DeviceSetupPageTemplateProps) => (
  <DeviceSetupPageTemplate {...args}>
    <Button mt={32}>Обновить</Button>
  </DeviceSetupPageTemplate>
);
