/*
 * Plays a slow change: for two seconds after a touch `loading` is set while `value` stays as it
 * was.
 */
import {useState} from 'react';
import {Box, Spinner} from '../../atoms';
import {ResponsiveSwitch} from './responsive-switch';

export default {title: 'ui/molecules/ResponsiveSwitch', component: ResponsiveSwitch};

export const ResponsiveSwitchDefault = () => {
  const [value, setValue] = useState(false);
  const [isPending, setIsPending] = useState(false);
  const change = (next: boolean) => {
    setIsPending(true);
    setTimeout(() => {
      // Set before the loading ends, so that the old position can't show between the two updates.
      setValue(next);
      setIsPending(false);
    }, 2000);
  };
  return (
    <Box flexDirection="row" alignItems="center">
      <ResponsiveSwitch value={value} loading={isPending} onValueChange={change} />
      {isPending && <Spinner />}
    </Box>
  );
};
