/*
 * Draws a pressable box with the icon and dial code of the selected country, and the modal that
 * offers the others. The selection belongs to the parent: it comes in as an ISO code, a pick goes
 * out through onSelect, and the box changes only when the parent passes the new code back. The one
 * state kept here is whether the modal is open.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';
import {countryOf, INITIAL_ISO_CODE, type PhoneCodeMetadata} from '../../countries';
import {PhoneCodesModal} from '../phone-codes-modal/phone-codes-modal';

export type PhoneCodeSelectProps = {
  selectedIsoCode?: string;
  /**
   * Gets the whole country record, so an owner that stores only the code has to take isoCode from
   * it.
   */
  onSelect: (country: PhoneCodeMetadata) => void;
};

/** Shows the country that its owner holds, and offers the others. */
export const PhoneCodeSelect = ({selectedIsoCode = INITIAL_ISO_CODE, onSelect}: PhoneCodeSelectProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const {layer} = useTheme().palette;
  const {icon, dialCode, label} = countryOf(selectedIsoCode);
  return (
    <>
      <TouchableOpacity
        aria-label={`Код страны: ${label}, +${dialCode}`}
        onPress={() => setIsOpen(true)}
        style={[styles.box, {backgroundColor: layer.secondary}]}
      >
        <Icon name={icon} size={24} color={null} />
        <Typography variant="text1" flex={1}>
          +{dialCode}
        </Typography>
        <Icon name="IconArrowDownOff" size={24} color="disable" />
      </TouchableOpacity>
      <PhoneCodesModal
        selectedIsoCode={selectedIsoCode}
        isVisible={isOpen}
        onSelect={onSelect}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 56,
    minWidth: 138,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
});
