import {noop} from '@/shared/lib/handlers';
import {RoomUpdateSuccess} from './room-update-success';

export default {title: 'ui/pages/RoomUpdateSuccess', component: RoomUpdateSuccess};

export const RoomUpdateSuccessStory = () => <RoomUpdateSuccess onDone={noop} />;
