import {createContext, useContext} from 'react';

/** The title of the row in which a switch, a check box or a slider stands: its name for a screen reader. */
export const ControlName = createContext<string | undefined>(undefined);

/** The name that the control itself is given wins. */
export const useControlName = (own?: string) => {
  const title = useContext(ControlName);
  return own ?? title;
};
