import {Component, type PropsWithChildren, useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {crashReports} from '@/shared/platform/crash-reports';
import {screen} from '@/shared/platform/screen';

/** An error that a screen throws while drawing is reported, and takes the place of the whole app. */
export class CrashBoundary extends Component<PropsWithChildren, {error: Error | null}> {
  override state = {error: null};

  static getDerivedStateFromError(error: Error) {
    return {error};
  }

  override componentDidCatch(error: Error) {
    crashReports.capture(error);
  }

  override render() {
    const {error} = this.state;
    return error ? <ErrorFallback error={error} /> : this.props.children;
  }
}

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
