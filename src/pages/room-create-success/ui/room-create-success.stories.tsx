import {noop} from '@/shared/lib/handlers';
import {RoomCreateSuccess} from './room-create-success';

export default {title: 'ui/pages/RoomCreateSuccess', component: RoomCreateSuccess};

export const RoomCreateSuccessStory = () => <RoomCreateSuccess onDone={noop} />;
