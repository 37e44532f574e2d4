import {useState} from 'react';

type Settings = {
  temperature: number;
  /** In minutes. */
  cookingTime: number;
  heatType: string;
  isGrill: boolean;
  isConvection: boolean;
  isAutoHeating: boolean;
};

/** Whoever changes a running program gets a button once something has changed, by whomever. */
export const useSubmitButton = ({isChangeMode, ...settings}: Settings & {isChangeMode: boolean}) => {
  const [first] = useState(settings);
  const [hasChanged, setHasChanged] = useState(false);
  const isAsAtFirst = Object.entries(settings).every(
    ([name, value]) => first[name as keyof Settings] === value,
  );
  if (!hasChanged && !isAsAtFirst) setHasChanged(true);
  return {
    isSubmitButtonVisible: hasChanged || !isChangeMode,
    submitButtonText: isChangeMode ? 'Изменить' : 'Установить программу',
  };
};
