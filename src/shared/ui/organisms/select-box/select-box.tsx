/*
 * Shows a page of options with a confirming button beneath. Presses change only a selection held
 * in the page, by the rules of `press`; the parent learns of it when the button calls `onSelect`.
 * The two exported variants share this page and differ in where a row's check mark stands.
 */
import {useState} from 'react';
import {FlatList} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Divider, Icon} from '../../atoms';
import {Button, TextItem, type TextItemProps} from '../../molecules';
import {useTheme} from '../../theme';
import {type Id, isSelected, press} from './selection';

type Option = {id: Id; title: string; description?: string};

export type SelectBoxProps = {
  items: Option[];
  /** What is selected at first. */
  defaultIds: Id[];
  isMultiSelect?: boolean;
  /**
   * Goes to the button alone; the rows still take presses.
   */
  isLoading?: boolean;
  /** Gets the selection in the order of the presses once the button confirms it. */
  onSelect: (ids: Id[]) => void;
};

/** A page of options to choose from. */
export const SelectBox = (props: SelectBoxProps) => <OptionPage {...props} />;

/** The same with the check marks in a column of their own. */
export const SelectBoxHumidifier = (props: SelectBoxProps) => <OptionPage {...props} hasMarkColumn />;

const OptionPage = ({
  items,
  defaultIds,
  isMultiSelect = false,
  isLoading,
  onSelect,
  hasMarkColumn = false,
}: SelectBoxProps & {hasMarkColumn?: boolean}) => {
  // `defaultIds` is read at the first render only. To start again from other ids, the page has to
  // be mounted anew, for instance under another `key`.
  const [selected, setSelected] = useState(defaultIds);
  // The button stays 24 above the safe area: an inset of 34 makes a margin of 58.
  const {bottom} = useSafeAreaInsets();
  // Both rows are components of the module, so their type stays the same between renders and the
  // rows are not mounted anew.
  const Row = hasMarkColumn ? RowBesideMark : RowWithMark;
  return (
    <Box flex={1}>
      <FlatList
        data={items}
        extraData={selected}
        keyExtractor={({id}) => String(id)}
        ItemSeparatorComponent={Divider}
        renderItem={({item}) => (
          <Row
            isBlock
            title={item.title}
            subCaption={item.description}
            role={isMultiSelect ? 'checkbox' : 'radio'}
            aria-checked={isSelected(selected, item.id)}
            onPress={() => setSelected(press(selected, item.id, isMultiSelect))}
          />
        )}
      />
      <Button size="large" mx={12} mb={bottom + 24} isLoading={isLoading} onPress={() => onSelect(selected)}>
        Выбрать
      </Button>
    </Box>
  );
};

/**
 * The mark follows `aria-checked`, so what is seen and what a screen reader says agree.
 */
const RowWithMark = (row: TextItemProps) => (
  <TextItem {...row} endAndronment={row['aria-checked'] && <Mark />} />
);

/**
 * The text keeps its 90% whether or not the row is checked, so a mark that comes or goes does not
 * move it.
 */
const RowBesideMark = (row: TextItemProps) => (
  <Box flexDirection="row">
    <Box width="90%">
      <TextItem {...row} />
    </Box>
    <Box width="10%" justifyContent="center">
      {row['aria-checked'] && <Mark />}
    </Box>
  </Box>
);

const Mark = () => <Icon name="IconCheckOff" strictColor={useTheme().palette.colors.red.main} />;
