/*
 * Shows the switch on and off, each enabled and disabled. The values are fixed and no handler is
 * given, so a press changes none.
 */
import {Box} from '../box';
import {Switch} from './switch';

export default {title: 'ui/atoms/Switch', component: Switch, args: {value: true, disabled: false}};

export const SwitchStory = () => (
  <Box p="100px">
    <Switch value aria-label="on" />
    <Switch value={false} aria-label="off" />
    <Switch value disabled aria-label="on, disabled" />
    <Switch value={false} disabled aria-label="off, disabled" />
  </Box>
);
