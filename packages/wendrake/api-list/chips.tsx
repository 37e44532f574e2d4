/*
 * Shows a row of chips of which one can be chosen. The choice is held by the parent.
 */
import {StyleSheet} from 'react-native';
import {Chip, Layout} from '../kit';

type Props = {
  items: {title: string; value: string}[];
  selected: string;
  onSelect: (value: string) => void;
};

/**
 * Values serve as keys and decide what is selected, so they must differ within one list.
 */
export const Chips = ({items, selected, onSelect}: Props) => (
  <Layout.Row role="radiogroup" style={styles.chips}>
    {items.map(({title, value}) => (
      <Chip key={value} title={title} selected={value === selected} onPress={() => onSelect(value)} />
    ))}
  </Layout.Row>
);

const styles = StyleSheet.create({chips: {flexWrap: 'wrap', gap: 8}});
