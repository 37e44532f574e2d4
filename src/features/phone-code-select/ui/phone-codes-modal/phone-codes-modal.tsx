/*
 * Shows a bottom modal with the sorted countries and a check mark on one of them. A tap only moves
 * the mark; the choice reaches the parent when the modal closes, so it can be changed until then.
 */
import {useState} from 'react';
import {Divider} from '@/shared/ui/atoms';
import {TextItem} from '@/shared/ui/molecules';
import {BottomModalTemplate, SeparatedElements} from '@/shared/ui/templates';
import {getSortedCountries, PHONE_CODES_METADATA, type PhoneCodeMetadata} from '../../countries';

export type PhoneCodesModalProps = {
  selectedIsoCode: string;
  isVisible: boolean;
  /** Called at closing, and only for another country than the selected one. */
  onSelect: (country: PhoneCodeMetadata) => void;
  onClose: () => void;
};

export const PhoneCodesModal = ({selectedIsoCode, isVisible, onSelect, onClose}: PhoneCodesModalProps) => {
  const [tapped, setTapped] = useState<string>();
  // Before the first tap there is nothing in tapped, and the mark stays on the selected country.
  const marked = tapped ?? selectedIsoCode;
  const close = () => {
    const country = PHONE_CODES_METADATA[marked];
    // With RU selected, tapping another row and then RU again closes the modal without calling
    // onSelect.
    if (country && marked !== selectedIsoCode) onSelect(country);
    // Forgets the tap, so the next opening starts from the parent's selection.
    setTapped(undefined);
    onClose();
  };
  return (
    <BottomModalTemplate scrollable title="Выбор региона" isVisible={isVisible} onClose={close}>
      <Countries marked={marked} onPress={setTapped} />
    </BottomModalTemplate>
  );
};

// Apart, so that they are first sorted when the list opens: the app begins with a page that has it.
const Countries = ({marked, onPress}: {marked: string; onPress: (isoCode: string) => void}) => {
  // The function is passed, not called, so sorting runs once per mount and not at each tap.
  const [countries] = useState(getSortedCountries);
  return (
    <SeparatedElements separatorComponent={Divider}>
      {countries.map(({isoCode, label, dialCode, icon}) => (
        <TextItem
          key={isoCode}
          title={label}
          subCaption={`+${dialCode}`}
          startIcon={{name: icon, size: 24, color: null}}
          endIcon={isoCode === marked ? {name: 'IconCheckOff', size: 24, color: 'accent'} : undefined}
          onPress={() => onPress(isoCode)}
        />
      ))}
    </SeparatedElements>
  );
};
