import {createContext, useContext} from 'react';

/** Deletes the row in which a button stands. */
export const RowDeletion = createContext<(() => void) | undefined>(undefined);

/** The props with which the row's button offers a screen reader to delete it. */
export const useRowDeletion = () => {
  const remove = useContext(RowDeletion);
  return remove && {accessibilityActions: deletion, onAccessibilityAction: remove};
};

const deletion = [{name: 'delete', label: 'Удалить'}];
