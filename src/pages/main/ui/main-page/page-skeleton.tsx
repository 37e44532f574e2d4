/*
 * Draws four grey cards in place of the devices; at 49% of the width, two fit in a row.
 */
import {StyleSheet, View} from 'react-native';
import {SkeletonRect} from '@/shared/ui/atoms';

export const PageSkeleton = () => (
  <View style={styles.grid}>
    {[1, 2, 3, 4].map(card => (
      <SkeletonRect key={card} width="49%" height={120} borderRadius={12} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8, padding: 8},
});
