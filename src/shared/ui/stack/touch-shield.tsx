import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useHasSettled} from '@/shared/lib/use-has-settled';
import {usePageFocus} from '@/shared/platform/page-focus';
import {Shield} from '@/shared/ui/atoms';

type Props = {pageOnTop?: string; children: ReactNode};

/**
 * Keeps touches from a page that has just opened or come back, and from its header: the second tap of a double tap on a
 * card would start the appliance.
 */
export const TouchShield = ({pageOnTop, children}: Props) => {
  const hasSettled = useHasSettled(pageOnTop);
  usePageFocus(pageOnTop);
  return (
    <View style={styles.stack}>
      {children}
      {!hasSettled && <Shield />}
    </View>
  );
};

const styles = StyleSheet.create({stack: {flex: 1}});
