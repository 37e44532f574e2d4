import type {ReactElement} from 'react';
import {Checkbox} from '../../molecules';
import {RoomList, type RoomListItem} from './room-list';

export type SelectListItem = RoomListItem;

export type SelectListProps = {
  items: SelectListItem[];
  activeId: string | null;
  /** Hears of another item than the active one. */
  onSetActiveId: (id: string) => void;
  ListFooterComponent?: ReactElement;
  /** Stands there without items. */
  ListEmptyComponent?: ReactElement;
};

/** Rooms, of which at most one is active. */
export const SelectList = ({items, activeId, onSetActiveId, ...list}: SelectListProps) => (
  <RoomList
    items={items}
    extraData={activeId}
    {...list}
    rowOf={({id}) => {
      const select = () => {
        if (id !== activeId) onSetActiveId(id);
      };
      return {onPress: select, endAndronment: <Checkbox value={id === activeId} onPress={select} />};
    }}
  />
);
