import {StyleSheet} from 'react-native';
import {Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';

type Props = {name?: string; onPress: () => void};

/** Stands over a row of cards and leads to all of them. */
export const HeaderCategory = ({name, onPress}: Props) => (
  <TouchableOpacity onPress={onPress} style={styles.row}>
    <Typography variant="h1" flex={1}>
      {name}
    </Typography>
    <Icon name="IconArrowRightOff" size={28} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12},
});
