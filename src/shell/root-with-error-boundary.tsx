import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CrashBoundary} from '@/shared/lib/crash-boundary';
import {screen} from '@/shared/platform/screen';
import {App} from './app';

/** What throws outside every screen takes the whole app along. */
export const RootWithErrorBoundary = () => (
  <CrashBoundary instead={error => <ErrorFallback error={error} />}>
    <App />
  </CrashBoundary>
);

const ErrorFallback = ({error}: {error: Error}) => {
  // The very first drawing may have failed, with the splash screen still up.
  useEffect(() => screen.hideSplash(), []);
  return (
    <View style={styles.page}>
      <Text style={styles.title}>{'Что-то пошло не так!\nПерезагрузите приложение!'}</Text>
      <Text>{`Error: ${error.message}`}</Text>
    </View>
  );
};

// Plain on purpose: whatever has failed, this must draw.
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'space-evenly', backgroundColor: '#FFFFFF'},
  title: {fontWeight: 'bold', textAlign: 'center'},
});
