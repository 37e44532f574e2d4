import {StyleSheet, View} from 'react-native';

/** Takes the touches for what it covers. Keyboard and screen reader don't come by touch, and aren't held up. */
export const Shield = () => <View aria-hidden style={styles.shield} testID="touch-shield" />;

const styles = StyleSheet.create({
  // Gestures reach through a view without a background on Android. This one can't be seen either.
  shield: {...StyleSheet.absoluteFill, zIndex: 3, backgroundColor: 'rgba(0, 0, 0, 0.004)'},
});
