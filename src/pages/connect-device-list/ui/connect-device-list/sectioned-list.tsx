/*
 * Draws the catalogue as one flat list with a row of tabs above it. The sections are flattened
 * into title rows and model rows, and `useSectionTabs` ties the two together: a pressed tab
 * scrolls the list, and a scrolled list changes the active tab. Whatever props aren't the list's
 * own go to the footer.
 */
import {type ReactNode, useMemo} from 'react';
import {FlatList, type FlatListProps, StyleSheet, View} from 'react-native';
import {ListSeparator, RefreshControl, Typography} from '@/shared/ui/atoms';
import {Tabs, TextItem} from '@/shared/ui/molecules';
import {ListFooter, type ListFooterProps} from './list-footer';
import {type CatalogueItem, type CatalogueRow, type CatalogueSection, rowsOf} from './sections';
import {useSectionTabs} from './use-section-tabs';

/**
 * Includes the footer's two handlers, which the list hands on without using them.
 */
export type SectionedListProps = ListFooterProps & {
  sections: CatalogueSection[];
  isRefreshing: boolean;
  onRetry: () => void;
  onPress: (item: CatalogueItem) => void;
  onLayout: FlatListProps<CatalogueRow>['onLayout'];
};

/** `children` stand between the tabs and the list. */
export const SectionedList = ({
  sections,
  isRefreshing,
  onRetry,
  onPress,
  onLayout,
  children,
  ...footer
}: SectionedListProps & {children: ReactNode}) => {
  // The tabs' hook has an effect that depends on `rows`, so the array must stay the same one until
  // the sections change.
  const rows = useMemo(() => rowsOf(sections), [sections]);
  // `active` is undefined if there were no rows at first, and the tabs stay hidden until it is
  // set. A single section has no tabs either.
  const {active, press, listProps} = useSectionTabs(rows);
  return (
    <>
      {sections.length > 1 && active && (
        <View>
          <Tabs
            type="secondary"
            isScrollable
            scrollableHorizontalPadding={12}
            tabs={sections.map(({title, type}) => ({label: title, value: type}))}
            activeTabValue={active}
            onPress={press}
          />
        </View>
      )}
      {children}
      <FlatList
        {...listProps}
        onLayout={onLayout}
        data={rows}
        keyExtractor={({id}) => id}
        renderItem={({item: row}) => <Row {...row} onPress={onPress} />}
        ItemSeparatorComponent={Gap}
        initialNumToRender={18}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRetry} />}
        keyboardShouldPersistTaps="handled"
        ListFooterComponent={<ListFooter {...footer} />}
        ListFooterComponentStyle={styles.footer}
        contentContainerStyle={styles.list}
      />
    </>
  );
};

/**
 * A row without an `item` is a section's title. A section of three models thus takes four rows,
 * the title first.
 */
const Row = ({section, item, onPress}: CatalogueRow & Pick<SectionedListProps, 'onPress'>) =>
  item ? (
    <TextItem
      isBlock
      withChevron
      variant="bold"
      startIcon={{name: section.pictureUrl, size: 24}}
      title={item.title}
      subCaption={item.deviceName}
      onPress={() => onPress(item)}
    />
  ) : (
    <Typography variant="h1" role="heading" mt={12}>
      {section.title}
    </Typography>
  );

const Gap = () => <ListSeparator mt="8px" />;

/**
 * Both parts grow so that a short list still fills the screen: the content stretches to the full
 * height, the footer takes what the rows leave, and its buttons sit at the bottom.
 */
const styles = StyleSheet.create({
  list: {flexGrow: 1, paddingHorizontal: 12},
  footer: {flexGrow: 1, justifyContent: 'flex-end'},
});
