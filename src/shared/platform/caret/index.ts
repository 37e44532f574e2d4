import {useEffectEvent, useLayoutEffect, useState} from 'react';
import type {TextInput} from 'react-native';
import {caretIn} from './caret-in';
import type {UseSteadyCaret} from './types';

type Change = {field: TextInput; typed: string; rest: string};

/** Android leaves the caret about where it was. Behind a dash that has moved, the next digit would go to a wrong place. */
export const useSteadyCaret: UseSteadyCaret = (value = '') => {
  const [change, setChange] = useState<Change>();
  const place = useEffectEvent(({field, typed, rest}: Change) => {
    if (value === typed) return;
    const caret = caretIn(value, rest);
    field.setSelection(caret, caret);
  });
  // Once the field has got its text, by an effect of its own.
  useLayoutEffect(() => {
    if (change) place(change);
  }, [change]);
  return ({currentTarget, nativeEvent}) => {
    const {text: typed, selection} = nativeEvent as typeof nativeEvent & {selection?: {end: number}};
    if (selection)
      setChange({field: currentTarget as unknown as TextInput, typed, rest: typed.slice(selection.end)});
  };
};
