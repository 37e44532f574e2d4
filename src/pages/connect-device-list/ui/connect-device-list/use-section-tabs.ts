import {useEffect, useRef, useState} from 'react';
import type {FlatList, FlatListProps} from 'react-native';
import type {DeviceCategoryEnum} from '@/shared/api';
import {useHandler} from '@/shared/lib/handlers';
import {useDebounce} from '@/shared/lib/rate-limit';
import {onScrollByHand} from '@/shared/platform/scroll-by-hand';
import type {CatalogueRow} from './sections';

type ListProps = FlatListProps<CatalogueRow>;

const RETRY_MS = 200;
const STILL_MS = 300;

/** Tabs that scroll a list to its sections, and follow it when a finger scrolls it. */
export const useSectionTabs = (rows: CatalogueRow[]) => {
  const list = useRef<FlatList<CatalogueRow>>(null);
  const [active, setActive] = useState<DeviceCategoryEnum | undefined>(rows[0]?.section.type);
  /** What a tab has asked for, while the list is on its way there. */
  const wanted = useRef<DeviceCategoryEnum>(null);
  const hasMoved = useRef(false);
  const scroll = useHandler(() => {
    const index = rows.findIndex(({section}) => section.type === wanted.current);
    if (index < 0) return;
    endWhenStill();
    list.current?.scrollToIndex({index, animated: true});
  });
  const endWhenStill = useDebounce(() => {
    // Far places are estimated, and true only once the rows around them are drawn.
    if (hasMoved.current) scroll();
    else wanted.current = null;
    hasMoved.current = false;
  }, STILL_MS);

  // A search may take away what the list is on its way to.
  useEffect(() => {
    if (!rows.some(({section}) => section.type === wanted.current)) wanted.current = null;
  }, [rows]);

  const press = (type: DeviceCategoryEnum) => {
    setActive(type);
    wanted.current = type;
    scroll();
  };

  const follow = useRef<ListProps['onViewableItemsChanged']>(({viewableItems: [first]}) => {
    const row: CatalogueRow | undefined = first?.item;
    if (wanted.current === null && row && !row.item) setActive(row.section.type);
  });

  return {
    active,
    press,
    listProps: {
      ref: list,
      onViewableItemsChanged: follow.current,
      onScroll: () => {
        hasMoved.current = true;
        endWhenStill();
      },
      ...onScrollByHand(() => {
        wanted.current = null;
      }),
      // Rows that were never drawn have no place yet. More are drawn as the list comes near.
      onScrollToIndexFailed: ({index, averageItemLength}: {index: number; averageItemLength: number}) => {
        list.current?.scrollToOffset({offset: index * averageItemLength});
        setTimeout(scroll, RETRY_MS);
      },
      onEndReached: () => {
        if (wanted.current === null) setActive(rows.at(-1)?.section.type);
      },
    },
  };
};
