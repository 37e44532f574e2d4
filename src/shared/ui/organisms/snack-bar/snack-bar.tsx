import {Fragment, type ReactNode, useCallback, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

type Props<T> = {
  /** Oldest first. */
  notifications: readonly T[];
  /** Drops the notification with this id, the first one. */
  shift: (id: T['id' & keyof T]) => void;
  render: (turn: {notification: T; onRelease: () => void}) => ReactNode;
};

/** Shows the notifications of a queue one at a time, each until it calls `onRelease`. */
export const SnackBar = <T extends {id: string | number}>({notifications, shift, render}: Props<T>) => {
  const [notification] = notifications;
  // Ids may repeat in a queue: the count of those released tells one turn from the next.
  const [released, setReleased] = useState(0);
  const turn = notification && `${released}/${notification.id}`;
  const current = useRef({turn, shift});
  current.current = {turn, shift};

  const id = notification?.id;
  const onRelease = useCallback(() => {
    if (id === undefined || current.current.turn !== turn) return;
    current.current.turn = undefined;
    setReleased(count => count + 1);
    current.current.shift(id);
  }, [id, turn]);

  // A browser's screen reader tells what comes into a region that was there before.
  return (
    <View aria-live="polite" style={styles.region}>
      {notification && <Fragment key={turn}>{render({notification, onRelease})}</Fragment>}
    </View>
  );
};

const styles = StyleSheet.create({region: {position: 'absolute', top: 0, left: 0, right: 0}});
