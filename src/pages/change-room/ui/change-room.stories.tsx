import {ChangeRoom, type ChangeRoomProps} from './change-room';

export default {
  title: 'ui/pages/ChangeRoom',
  component: ChangeRoom,
  args: {roomName: 'Кухня', existedRoomNames: ['Спальня', 'Ванная']},
  argTypes: {
    onUpdateName: {action: 'onUpdateName'},
    onRemove: {action: 'onRemove'},
    renderSubmit: {action: 'renderSubmit'},
  },
};

export const ChangeRoomStory = (args: ChangeRoomProps) => <ChangeRoom {...args} />;
