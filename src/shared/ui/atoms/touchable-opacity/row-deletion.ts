import {createContext, useContext} from 'react';
import type {Role} from 'react-native';

/** Deletes the row in which a button stands. */
export const RowDeletion = createContext<(() => void) | undefined>(undefined);

/** The props with which the row's button offers a screen reader to delete it. A check box beside it would offer it again. */
export const useRowDeletion = (role: Role) => {
  const remove = useContext(RowDeletion);
  return role === 'button' && remove && {accessibilityActions: deletion, onAccessibilityAction: remove};
};

const deletion = [{name: 'delete', label: 'Удалить'}];
