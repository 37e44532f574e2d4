/*
 * Storybook entry for the page of answers about unlisted appliances; a press on the shop button is
 * logged as an action.
 */
import type {ComponentProps} from 'react';
import {ConnectDeviceNotListed} from './connect-device-not-listed';

export default {
  title: 'ui/pages/ConnectDeviceNotListed',
  component: ConnectDeviceNotListed,
  argTypes: {goToShop: {action: 'goToShop'}},
};

export const ConnectDeviceNotListedStory = (args: ComponentProps<typeof ConnectDeviceNotListed>) => (
  <ConnectDeviceNotListed {...args} />
);
