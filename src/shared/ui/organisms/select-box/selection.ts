import {isSameValue} from '@/shared/lib/picker-lists';

export type Id = string | number;

export const isSelected = (selected: Id[], id: Id) => selected.some(other => isSameValue(other, id));

/** The selection after a press on a row. A single choice, once made, is never given up. */
export function press(selected: Id[], id: Id, isMultiSelect: boolean): Id[] {
  if (!isMultiSelect) return isSelected(selected, id) ? selected : [id];
  return isSelected(selected, id) ? selected.filter(other => !isSameValue(other, id)) : [...selected, id];
}
