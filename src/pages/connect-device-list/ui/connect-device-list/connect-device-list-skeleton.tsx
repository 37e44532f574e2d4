/*
 * Placeholder cards drawn while the catalogue loads: one bar on top, then two groups that each
 * have a short title bar above taller rows.
 */
import {View} from 'react-native';
import {SkeletonCard} from '@/shared/ui/atoms';

/**
 * A group's key is its number of rows, here 3 and 2, so a further group needs a length of its own.
 */
export const ConnectDeviceListSkeleton = () => (
  <View style={{padding: 12, gap: 8}}>
    <SkeletonCard height={40} />
    {[
      ['first', 'second', 'third'],
      ['first', 'second'],
    ].map(rows => (
      <View key={rows.length} style={{paddingTop: 12, gap: 8}}>
        <SkeletonCard width={160} height={24} />
        {rows.map(row => (
          <SkeletonCard key={row} height={64} />
        ))}
      </View>
    ))}
  </View>
);
