/*
 * Storybook story that plays the owner of the selector: it logs each pick and keeps its ISO code
 * in state, so the box shows the new country.
 */
import {useState} from 'react';
import {PhoneCodeSelect, type PhoneCodeSelectProps} from './phone-code-select';

export default {
  title: 'features/phone-code-select/PhoneCodeSelect',
  component: PhoneCodeSelect,
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const PhoneCodeSelectStory = ({onSelect}: PhoneCodeSelectProps) => {
  const [isoCode, setIsoCode] = useState('RU');
  return (
    <PhoneCodeSelect
      selectedIsoCode={isoCode}
      onSelect={country => {
        onSelect(country);
        setIsoCode(country.isoCode);
      }}
    />
  );
};
