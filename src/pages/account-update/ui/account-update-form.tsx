/*
 * Edits the profile of an account and reports what was changed. The given profile is laid over the
 * empty one to start the form, and the save button is handed to the owner through setSubmitButton.
 * Email and newsletter consent depend on each other: clearing the email withdraws the consent, and
 * a consent makes the email required. The phone number is shown masked and cannot be edited.
 */
import type {ReactNode} from 'react';
import {type Control, useController, useWatch} from 'react-hook-form';
import {emptyProfile, type Profile} from '@/entities/profile';
import {getMaskedPhoneByNumber} from '@/features/phone-code-select';
import {required, validateEmail} from '@/shared/lib/validators';
import {emailInput, type FieldRow, FormField, FormFields, useChangeForm} from '@/shared/ui/form';
import {SubmitButton} from '@/shared/ui/organisms';
import {useTheme} from '@/shared/ui/theme';
import {NewsletterConsent} from '@/widgets/personal-data-form';

export type AccountUpdateFormProps = {
  userData?: Partial<Profile>;
  /** Gets what was changed. */
  onSubmit: (change: Partial<Profile>) => void;
  isDataSending: boolean;
  hasFailed?: boolean;
  setSubmitButton: (button: ReactNode) => void;
};

const names: FieldRow<Profile>[] = [
  {
    name: 'firstName',
    label: 'Имя',
    placeholder: 'Как вас зовут?',
    autoComplete: 'given-name',
    rules: [required({message: 'Укажите имя'})],
  },
  {
    name: 'lastName',
    label: 'Фамилия',
    placeholder: 'Укажите вашу фамилию',
    autoComplete: 'family-name',
    rules: [required({message: 'Укажите фамилию'})],
  },
  {
    name: 'middleName',
    label: 'Отчество (не обязательно)',
    placeholder: 'Укажите ваше отчество',
    autoComplete: 'additional-name',
  },
];

/**
 * Kept apart from the row's rules because it applies only under a condition, unlike the plain
 * required rules of the names.
 */
const needsEmail = required({message: 'Данное поле обязательно для заполнения'});

/**
 * The second rule reads the whole profile: an empty email passes while the consent is false, and
 * gives the required message once the consent is true.
 */
const email: FieldRow<Profile> = {
  name: 'email',
  label: 'Email',
  placeholder: 'Укажите email',
  ...emailInput,
  rules: [
    validateEmail(),
    (text, profile) => (profile.isMarketingConsentPermitted ? needsEmail(text) : true),
  ],
};

export const AccountUpdateForm = ({
  userData,
  onSubmit,
  isDataSending,
  hasFailed,
  setSubmitButton,
}: AccountUpdateFormProps) => {
  // The order of the spreads matters: known values override the defaults. Gaps are removed first,
  // since a middleName of null would otherwise replace its default in emptyProfile.
  const {control, canSave, handleChange, setValue} = useChangeForm<Profile>(
    {...emptyProfile, ...withoutGaps(userData)},
    {mode: 'onBlur', hasFailed},
  );
  // Without shouldDirty, setValue would change the value but not mark it as changed. With it, a
  // profile that had the consent reports both the empty email and a consent of false.
  const forbidNewsletters = () => setValue('isMarketingConsentPermitted', false, {shouldDirty: true});
  return (
    <>
      <FormFields control={control} rows={names} />
      <FormField
        control={control}
        name="phoneNumber"
        label="Телефон"
        placeholder="+7 (999) 999 99 99"
        format={phone => getMaskedPhoneByNumber({phone}) ?? ''}
        editable={false}
        keyboardType="numeric"
        autoComplete="tel"
        style={{color: useTheme().palette.text.tertiary}}
      />
      <FormField control={control} {...email} onChange={text => text || forbidNewsletters()} />
      <Newsletters control={control} />
      <SubmitButton
        title="Сохранить"
        setButton={setSubmitButton}
        submitHandle={handleChange(onSubmit)}
        isDisabled={!canSave}
        isLoading={isDataSending}
      />
    </>
  );
};

/**
 * Shares the form through control, so a consent withdrawn by clearing the email shows here at
 * once.
 */
const Newsletters = ({control}: {control: Control<Profile>}) => {
  const {field} = useController({control, name: 'isMarketingConsentPermitted'});
  // Follows the email as it is typed, so the label changes as soon as the field is emptied or
  // filled.
  const hasNoEmail = useWatch({control, name: 'email'}) === '';
  return <NewsletterConsent value={field.value} onChange={field.onChange} isLabelDisabled={hasNoEmail} />;
};

/** The cloud leaves out what it does not know. */
const withoutGaps = (profile: Partial<Profile> = {}) =>
  Object.fromEntries(Object.entries(profile).filter(([, value]) => value !== undefined && value !== null));
