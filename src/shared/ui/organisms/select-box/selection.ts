export type Id = string | number;

/** The selection after a press on a row. A single choice, once made, is never given up. */
export function press(selected: Id[], id: Id, isMultiSelect: boolean): Id[] {
  if (!isMultiSelect) return selected.includes(id) ? selected : [id];
  return selected.includes(id) ? selected.filter(other => other !== id) : [...selected, id];
}
