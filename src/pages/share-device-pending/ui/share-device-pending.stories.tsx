/*
 * Shows the waiting page in Storybook; it takes no props.
 */
import {ShareDevicePending} from './share-device-pending';

export default {title: 'ui/pages/ShareDevicePending', component: ShareDevicePending};

export const ConnectDevicePendingStory = () => <ShareDevicePending />;
