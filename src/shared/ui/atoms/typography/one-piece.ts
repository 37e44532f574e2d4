import {Children, type ReactNode} from 'react';

/**
 * A browser that translates the page replaces each piece of a text, and what changes in one later would never be seen. A
 * text in one piece is set anew as a whole.
 */
export const inOnePiece = (children: ReactNode) => {
  if (!Array.isArray(children)) return children;
  const pieces = Children.toArray(children);
  return pieces.every(piece => typeof piece !== 'object') ? pieces.join('') : children;
};
