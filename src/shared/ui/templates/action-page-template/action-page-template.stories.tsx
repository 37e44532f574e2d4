/*
 * Shows ActionPageTemplate in Storybook as a prompt to update the app: the shared args fill in its
 * texts and icon, and the story adds a button as its child.
 */
import {Button} from '../../molecules';
import {ActionPageTemplate, type ActionPageTemplateProps} from './action-page-template';

export default {
  title: 'ui/template/ActionPageTemplate',
  component: ActionPageTemplate,
  args: {
    title: 'Обновите приложение',
    iconName: 'IconBellOnFilled',
    subtitle: 'Мы кое-что улучшили и исправили ошибки, чтобы приложение работало без проблем',
  },
};

export const ActionPageTemplateStory = (args: ActionPageTemplateProps) => (
  <ActionPageTemplate {...args}>
    <Button mt={32}>Обновить</Button>
  </ActionPageTemplate>
);
