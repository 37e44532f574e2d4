/*
 * Draws a row of choices of which one is marked. The parent holds the value: a press only calls
 * `onChange`, and the mark moves when the new value comes back.
 */
import {Dimensions, StyleSheet, TouchableOpacity, View} from 'react-native';
import {Typography} from './typography';

type Props = {
  /**
   * `value` is the key in the list and decides the focus, so it has to be unique.
   */
  segments: {title: string; value: string}[];
  value: string;
  onChange: (value: string) => void;
};

export const SegmentControl = ({segments, value: current, onChange}: Props) => (
  <View role="radiogroup" style={styles.track}>
    {segments.map(({title, value}) => (
      <Segment key={value} title={title} focused={value === current} onPress={() => onChange(value)} />
    ))}
  </View>
);

type SegmentProps = {title: string; focused: boolean; onPress: () => void};

const Segment = ({title, focused, onPress}: SegmentProps) => (
  <TouchableOpacity
    role="radio"
    aria-checked={focused}
    onPress={onPress}
    style={[styles.segment, focused && styles.focused]}
  >
    <Typography textAlign="center" numberOfLines={1}>
      {title}
    </Typography>
  </TouchableOpacity>
);

/**
 * A segment takes a quarter of the window less 20, worked out when the module loads: 90 in a
 * window of 380.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignSelf: 'center',
    borderRadius: 8,
    padding: 2,
    backgroundColor: '#dedede',
  },
  segment: {width: (Dimensions.get('window').width - 20) / 4, paddingVertical: 6, borderRadius: 6},
  focused: {backgroundColor: '#ffffff', boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)'},
});
