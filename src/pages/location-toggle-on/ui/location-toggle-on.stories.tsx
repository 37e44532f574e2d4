/*
 * Shows the geolocation page and logs its button; the props type is taken from the component
 * itself.
 */
import type {ComponentProps} from 'react';
import {LocationToggleOn} from './location-toggle-on';

export default {
  title: 'ui/pages/LocationToggleOn',
  component: LocationToggleOn,
  argTypes: {onLocationToggle: {action: 'onLocationToggle'}},
};

export const LocationToggleOnStory = (args: ComponentProps<typeof LocationToggleOn>) => (
  <LocationToggleOn {...args} />
);
