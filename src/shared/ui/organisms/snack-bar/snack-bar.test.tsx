/*
 * Drives `SnackBar` from a host that keeps the queue in state, and calls the release callbacks
 * from outside, twice or too late, to check that each turn drops one entry at most.
 */
import {act, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {SnackBar} from './snack-bar';

type Entry = {id: string; text: string};
const releases: Record<string, () => void> = {};
let removeFirst: () => void;

const Host = ({entries}: {entries: Entry[]}) => {
  const [queue, setQueue] = useState(entries);
  removeFirst = () => setQueue(([, ...rest]) => rest);
  return (
    <SnackBar
      notifications={queue}
      shift={removeFirst}
      render={({notification: {text}, onRelease}) => {
        // Keeps the first callback handed out for a text, so that a test can call it after its
        // turn has passed.
        releases[text] ??= onRelease;
        return <Text>{text}</Text>;
      }}
    />
  );
};

const shown = () => screen.queryAllByText(/./).map(({props}) => props.children);

test.each([
  ['ids of their own', ['a', 'b', 'c']],
  ['the same id', ['1', '1', '1']],
])('snacks with %s show one after the other, and a late or second release drops none', (_, ids) => {
  // The position makes texts unique even where ids repeat: "10", "11", "12".
  const entries = ids.map((id, at) => ({id, text: `${id}${at}`}));
  const [first = '', second = '', third = ''] = entries.map(({text}) => text);
  render(<Host entries={entries} />);
  expect(shown()).toEqual([first]);
  // Both calls come before the next render, so the second is stopped by the turn cleared in the
  // ref, not by new state.
  act(() => {
    releases[first]?.();
    releases[first]?.();
  });
  expect(shown()).toEqual([second]);
  act(() => releases[first]?.());
  expect(shown()).toEqual([second]);
  act(() => releases[second]?.());
  expect(shown()).toEqual([third]);
});

test('a snack that a touch has taken away drops no other when it ends', () => {
  render(
    <Host
      entries={[
        {id: 'x', text: 'gone'},
        {id: 'y', text: 'next'},
      ]}
    />,
  );
  // Shifts without a release: the count stays 0 and only the id changes the turn, from "0/x" to
  // "0/y".
  act(() => removeFirst());
  act(() => releases.gone?.());
  expect(shown()).toEqual(['next']);
});
