import {useFormContext, useWatch} from 'react-hook-form';
import {View} from 'react-native';
import {type PhoneCodeMetadata, PhoneCodeSelect} from '@/features/phone-code-select';
import {useLetterScale} from '@/shared/platform/letters';
import {FormField} from '@/shared/ui/form';
import {checkPhone, keepPhone, maskPhone, masksOf, type PhoneFormValues} from './phone-values';

/** The country and the national number of the form around it. */
export const PhoneField = () => {
  const {control, getValues, setValue, resetField} = useFormContext<PhoneFormValues>();
  const countryCode = useWatch({control, name: 'countryCode'});
  const {pattern} = masksOf(countryCode).largest;
  const changeCountry = ({isoCode}: PhoneCodeMetadata) => {
    setValue('countryCode', isoCode);
    resetField('phone', {defaultValue: ''});
  };
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
      <PhoneCodeSelect selectedIsoCode={countryCode} onSelect={changeCountry} />
      <View style={{flex: 1, minWidth: ROOM * useLetterScale()}}>
        <FormField<PhoneFormValues>
          name="phone"
          rules={[checkPhone]}
          format={phone => maskPhone(countryCode, phone)}
          parse={text => keepPhone(countryCode, text, getValues('phone'))}
          aria-label="Номер телефона"
          placeholder={pattern}
          keyboardType="phone-pad"
          style={{paddingHorizontal: 8}}
        />
      </View>
    </View>
  );
};

/** For a Russian number in letters of the designed size. It just fits beside the code on a narrow phone. */
const ROOM = 148;
