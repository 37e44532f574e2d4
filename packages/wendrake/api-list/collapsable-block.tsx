/*
 * Shows a title that opens and closes what lies under it, and keeps that state to itself.
 */
import {type PropsWithChildren, useState} from 'react';
import {StyleSheet, TouchableOpacity} from 'react-native';
import {Icon, Layout, Typography} from '../kit';

type Props = PropsWithChildren<{title: string; initialState?: boolean}>;

export const CollapsableBlock = ({title, initialState = false, children}: Props) => {
  // The initial state counts only at mounting; a later change of the prop does nothing. Closing
  // unmounts the children, so whatever they hold in their own state is lost.
  const [isOpen, setOpen] = useState(initialState);
  return (
    <Layout.Cal spacing={{top: 1, bottom: 1}}>
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        hitSlop={{top: 5, bottom: 5}}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <Typography variant="h6">{title}</Typography>
        <Icon icon="arrow" size={14} color="primary" rotate={isOpen ? 180 : 0} />
      </TouchableOpacity>
      {isOpen && children}
    </Layout.Cal>
  );
};

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
