import {useEffect, useEffectEvent} from 'react';
import {type DefaultValues, useForm} from 'react-hook-form';
import {maskPhone, type PhoneFormValues} from './phone-values';

/**
 * A form around a phone number. It starts anew when another screen has changed the number to begin with; its own
 * number coming back changes nothing.
 */
export const usePhoneForm = <Values extends PhoneFormValues>(initial: Values) => {
  const form = useForm<Values>({mode: 'onChange', defaultValues: initial as DefaultValues<Values>});
  const {countryCode, phone} = initial;

  const follow = useEffectEvent(() => {
    const shown: PhoneFormValues = form.getValues();
    const isOwn = shown.countryCode === countryCode && maskPhone(countryCode, shown.phone) === phone;
    if (!isOwn) form.reset(initial);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows these two and nothing else
  useEffect(() => follow(), [countryCode, phone]);
  return form;
};
