/*
 * Lets snacks be tried by hand. Pressing a choice appends its options to a queue held in state,
 * and `SnackBar` renders the first entry as a `SnackBarItem`. When that item is done, its
 * `onRelease` leads to `shift`, which drops the entry and brings up the next, so choices pressed
 * meanwhile wait their turn.
 */
import {useState} from 'react';
import type {SnackOptions} from '@/shared/lib/snack';
import {alert} from '@/shared/platform/alert';
import {Box, TouchableOpacity, Typography} from '../../atoms';
import {SnackBar} from '../snack-bar';
import {SnackBarItem} from './snack-bar-item';

export default {title: 'ui/organisms/SnackBarItem', component: SnackBarItem};

export const SnackBarItemDefault = () => {
  const [queue, setQueue] = useState<{id: string; payload: SnackOptions}[]>([]);
  // Every entry may carry the same id, because `SnackBar` tells turns apart by its count of
  // released entries as well.
  const post = (payload: SnackOptions) => setQueue(entries => [...entries, {id: '1', payload}]);
  // Drops nothing from the queue but cuts each entry short: with a duration of 1 the stay is max(1
  // - 400, 0) = 0, so the snack on show begins its time anew and those waiting just slide in and
  // end.
  const endAll = () =>
    setQueue(entries => entries.map(({id, payload}) => ({id, payload: {...payload, duration: 1}})));
  // The pressed snack is still first in the queue at this point, so this one shows after any that
  // already wait.
  const wasPressed = () => post({type: 'info', message: 'Was pressed'});
  return (
    <>
      <SnackBar
        notifications={queue}
        shift={() => setQueue(([, ...rest]) => rest)}
        render={({notification, onRelease}) => (
          <SnackBarItem {...notification.payload} onRelease={onRelease} />
        )}
      />
      <Box pt={80}>
        {Object.entries(samples).map(([name, payload]) => (
          <Choice key={name} name={name} onPress={() => post(payload)} />
        ))}
        <Choice
          name="Info with custom offset and pressable"
          onPress={() =>
            post({
              type: 'info',
              message: 'This is info snack (5sec)',
              duration: 5000,
              offset: 200,
              onPress: wasPressed,
            })
          }
        />
        <Choice name="Cancel All Notification" onPress={endAll} />
      </Box>
    </>
  );
};

const Choice = ({name, onPress}: {name: string; onPress: () => void}) => (
  <TouchableOpacity onPress={onPress}>
    <Typography variant="button1">{name}</Typography>
  </TouchableOpacity>
);

const samples: Record<string, SnackOptions> = {
  Info: {type: 'info', message: 'This is info snack (1sec)', duration: 1000},
  'Info With Action': {
    type: 'info',
    message: 'This is info snack (5sec)',
    duration: 5000,
    withUpdate: true,
    onAction: () => alert('onAction callback'),
  },
  Warn: {type: 'warning', message: 'This is warning snack (1.5sec)', duration: 1500},
  Error: {type: 'error', message: 'This is error snack (3sec)', duration: 3000, closable: true},
  'Info with custom offset': {
    type: 'info',
    message: 'This is info snack (2sec)',
    duration: 2000,
    offset: 100,
  },
};
