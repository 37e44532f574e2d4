import {type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {type DefaultValues, FormProvider, useForm} from 'react-hook-form';
import {maskPhone, type PhoneFormValues} from './phone-values';

/**
 * A form around a phone number. It starts anew when another screen has changed the number to begin with; its own
 * number coming back changes nothing.
 *
 * A letter draws its own field anew, and no other: whoever needs the form's state asks `useFormState`.
 */
export const PhoneForm = <Values extends PhoneFormValues>({
  initial,
  children,
}: {
  initial: Values;
  children: ReactNode;
}) => {
  const form = useForm<Values>({mode: 'onChange', defaultValues: initial as DefaultValues<Values>});
  const [unfollowed] = useState(form.formState);
  const {countryCode, phone} = initial;

  const follow = useEffectEvent(() => {
    const shown: PhoneFormValues = form.getValues();
    const isOwn = shown.countryCode === countryCode && maskPhone(countryCode, shown.phone) === phone;
    if (!isOwn) form.reset(initial);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows these two and nothing else
  useEffect(() => follow(), [countryCode, phone]);
  return (
    <FormProvider {...form} formState={unfollowed}>
      {children}
    </FormProvider>
  );
};
