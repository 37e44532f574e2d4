/*
 * Offers two loaded rooms in Storybook and logs the callbacks. renderSubmit runs during render, so
 * it is logged without a press, and again after a choice.
 */
import {ShareDeviceRoom, type ShareDeviceRoomProps} from './share-device-room';

export default {
  title: 'ui/pages/ShareDeviceRoom',
  component: ShareDeviceRoom,
  args: {
    rooms: [
      {id: '1', name: 'Кухня'},
      {id: '2', name: 'Спальня'},
    ],
    isRoomsLoading: false,
  },
  argTypes: {
    onSelectRoom: {action: 'onSelectRoom'},
    onAddRoomPress: {action: 'onAddRoomPress'},
    renderSubmit: {action: 'renderSubmit'},
  },
};

export const ShareDeviceRoomStory = (args: ShareDeviceRoomProps) => <ShareDeviceRoom {...args} />;
