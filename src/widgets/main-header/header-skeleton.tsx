/*
 * Draws the main header in grey while its data loads. It goes through the same panel as the real
 * header, so the inset at the top, the padding and the gaps agree.
 */
import {StyleSheet, View} from 'react-native';
import {SkeletonRect} from '@/shared/ui/atoms';
import {HeaderPanel} from './header-panel';

export const HeaderSkeleton = () => (
  <HeaderPanel
    row={
      <>
        <View style={styles.title}>
          <SkeletonRect width={116} height={28} borderRadius={8} />
        </View>
        {[1, 2, 3].map(button => (
          <SkeletonRect key={button} width={40} height={40} borderRadius={20} />
        ))}
      </>
    }
  >
    <View style={styles.tabs}>
      {[1, 2, 3, 4].map(tab => (
        <SkeletonRect key={tab} height={24} borderRadius={8} style={styles.tab} />
      ))}
    </View>
  </HeaderPanel>
);

/**
 * The title takes the spare width and so pushes the three circles to the right edge; the four tabs
 * share their row equally.
 */
const styles = StyleSheet.create({
  title: {flex: 1},
  tabs: {flexDirection: 'row', gap: 8, paddingHorizontal: 12, paddingBottom: 12},
  tab: {flex: 1},
});
