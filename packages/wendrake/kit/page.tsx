/*
 * Gives a screen its frame: a white area inside the phone's safe insets, and a title bar with room
 * for a control on either side.
 */
import type {PropsWithChildren, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';
import {Typography} from './typography';

export const Page = ({children}: PropsWithChildren) => (
  <SafeAreaProvider>
    <SafeAreaView style={styles.page}>{children}</SafeAreaView>
  </SafeAreaProvider>
);

type HeaderProps = {title: string; left?: ReactNode; right?: ReactNode};

/**
 * The sides are placed absolutely, so the title stays centred whatever they hold. The bar's
 * padding of 50 keeps it clear of a side up to 38 wide, as that begins 12 from the edge.
 */
export const Header = ({title, left, right}: HeaderProps) => (
  <View style={styles.header}>
    <Typography variant="h4" textAlign="center" numberOfLines={1}>
      {title}
    </Typography>
    <View style={[styles.side, {left: 12}]}>{left}</View>
    <View style={[styles.side, {right: 12}]}>{right}</View>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#ffffff'},
  header: {height: 48, justifyContent: 'center', paddingHorizontal: 50},
  side: {position: 'absolute', top: 0, bottom: 0, justifyContent: 'center'},
});
