/*
 * Asks for consent to the processing of personal data, with a checkbox tied to the surrounding
 * form and a text whose last words open the agreement. The text doesn't flip the box; a press on
 * the linked words calls onAgreementPress.
 */
import {useController} from 'react-hook-form';
import {View} from 'react-native';
import {getInsets} from '@/shared/lib/insets';
import {Typography} from '@/shared/ui/atoms';
import {Checkbox} from '@/shared/ui/molecules';
import {textLink} from '@/shared/ui/text-link';
import {useTheme} from '@/shared/ui/theme';
import type {PhoneFormValues} from './phone-values';

/** Without it the form around it stays invalid. */
export const PersonalDataConsent = ({onAgreementPress}: {onAgreementPress: () => void}) => {
  const {link} = useTheme().palette.text;
  // No control is passed, so it comes from the FormProvider above, which has to be there. Boolean
  // as the rule refuses false as well as a value not yet set, and it gives no message of its own.
  const {field} = useController<PhoneFormValues, 'isPersonalDataConsentPermitted'>({
    name: 'isPersonalDataConsentPermitted',
    rules: {validate: Boolean},
  });
  // The box can be pressed up to 12 outside its edges, which is also the width of the gap to the
  // text.
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: 12}}>
      <Checkbox
        aria-label="Согласие на обработку персональных данных"
        hitSlop={getInsets(12)}
        value={field.value}
        onChange={field.onChange}
        onBlur={field.onBlur}
      />
      <Typography variant="text2" flex={1}>
        Согласие на{' '}
        <Typography
          {...textLink(onAgreementPress)}
          variant="text2"
          color={link}
          style={{textDecorationLine: 'underline'}}
        >
          обработку персональных данных
        </Typography>
      </Typography>
    </View>
  );
};
