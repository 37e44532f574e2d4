import {useEffect, useState} from 'react';

type Options = {value: boolean; loadingState: boolean; onValueChange?: (value: boolean) => void};

/** Shows the wanted position while the change is under way, and `value` at any other time. */
export function useSoftSwitchInput({value, loadingState, onValueChange}: Options) {
  const [wanted, setWanted] = useState(value);
  useEffect(() => {
    if (!loadingState) setWanted(value);
  }, [loadingState, value]);

  return {
    value: loadingState ? wanted : value,
    onValueChange: (next: boolean) => {
      setWanted(next);
      onValueChange?.(next);
    },
  };
}
