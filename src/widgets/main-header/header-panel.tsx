import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useTheme} from '@/shared/ui/theme';

/** A row of a title and round buttons, with whatever belongs below it. */
export const HeaderPanel = ({row, children}: {row: ReactNode; children?: ReactNode}) => {
  const {top} = useSafeAreaInsets();
  return (
    <View style={{paddingTop: top, backgroundColor: useTheme().palette.background.primary}}>
      <View style={styles.row}>{row}</View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12},
});
