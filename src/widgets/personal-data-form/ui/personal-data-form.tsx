/*
 * Renders the personal data fields and the newsletter consent for a form that its parent owns. The
 * text fields come from a table of rows, while the consent is wired by hand because it changes
 * what the email field demands. There has to be a FormProvider above, and submitting is left to
 * the parent.
 */
import {useController, useFormContext} from 'react-hook-form';
import {validateEmail} from '@/shared/lib/validators';
import {Box, type BoxProps} from '@/shared/ui/atoms';
import {emailInput, type FieldRow, FormFields, filled} from '@/shared/ui/form';
import {NewsletterConsent} from './newsletter-consent';

export type PersonalData = {
  firstName: string;
  lastName: string;
  middleName: string;
  email: string;
  isAgreedForNewsletters: boolean;
};

/**
 * Shared by the first and last name. The middle name has the same length limit but no rule, since
 * it may stay empty.
 */
const name = {maxLength: 20, rules: [filled('Данное поле обязательно')]};

/**
 * In the email row, rules follows the spread of emailInput, so these rules win over any in it. The
 * second rule reads the consent from the form's values: without consent it passes whatever the
 * email is, and with it an empty email is refused.
 */
const rows: FieldRow<PersonalData>[] = [
  {...name, name: 'firstName', label: 'Имя', placeholder: 'Как вас зовут?', autoComplete: 'given-name'},
  {
    ...name,
    name: 'lastName',
    label: 'Фамилия',
    placeholder: 'Укажите вашу фамилию',
    autoComplete: 'family-name',
  },
  {
    name: 'middleName',
    label: 'Отчество (не обязательно)',
    placeholder: 'Укажите ваше отчество',
    maxLength: 20,
    autoComplete: 'additional-name',
  },
  {
    name: 'email',
    label: 'Email',
    placeholder: 'Для восстановления доступа',
    maxLength: 60,
    ...emailInput,
    rules: [
      validateEmail(),
      (email, {isAgreedForNewsletters}) =>
        !isAgreedForNewsletters || filled('Данное поле обязательно для заполнения')(email),
    ],
  },
];

/** The fields of the form around it. */
export const PersonalDataForm = ({sx}: {sx?: BoxProps}) => {
  const {control, trigger} = useFormContext<PersonalData>();
  const {field} = useController({control, name: 'isAgreedForNewsletters'});
  // The consent has to be stored before the email is checked, as the email's rule reads it.
  // Without the trigger an empty email would keep its old verdict until it is itself edited or the
  // form is submitted.
  const agree = (isAgreed: boolean) => {
    field.onChange(isAgreed);
    trigger('email');
  };
  return (
    <Box style={{gap: 8}} {...sx}>
      <FormFields control={control} rows={rows} />
      <NewsletterConsent value={field.value} onChange={agree} />
    </Box>
  );
};
