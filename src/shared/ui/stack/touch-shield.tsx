import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useHasSettled} from '@/shared/lib/use-has-settled';

type Props = {pageOnTop?: string; children: ReactNode};

/**
 * Keeps touches from a page that has just opened or come back, and from its header: the second tap of a double tap on a
 * card would start the appliance.
 */
export const TouchShield = ({pageOnTop, children}: Props) => {
  const hasSettled = useHasSettled(pageOnTop);
  return (
    <View style={styles.stack}>
      {children}
      {!hasSettled && <Shield />}
    </View>
  );
};

/** Takes the touches for what it covers. Keyboard and screen reader don't come by touch, and aren't held up. */
export const Shield = () => <View aria-hidden style={styles.shield} testID="touch-shield" />;

const styles = StyleSheet.create({
  stack: {flex: 1},
  // Gestures reach through a view without a background on Android. This one can't be seen either.
  shield: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.004)'},
});
