/*
 * Edits the height, sex, birth date and body type in one form. The profile is turned into field
 * values on the way in and back into facts on the way out, where fields that are absent are left
 * out. The submit button goes through setSubmitButton, so the caller can place it.
 */
import type {ReactNode} from 'react';
import type {BiometricProfile} from '@/entities/biometric-profile';
import type {BodyType, Sex} from '@/shared/api';
import type {PickerItem} from '@/shared/lib/picker-lists';
import {atLeast, atMost, isInteger, validatePickerValue} from '@/shared/lib/validators';
import {FormField, filled, useChangeForm} from '@/shared/ui/form';
import {PickerField, SubmitButton} from '@/shared/ui/organisms';
import {FormPage} from '@/shared/ui/templates';
import {bodyTypes, MAX_DATE, MAX_HEIGHT, MIN_DATE, MIN_HEIGHT, sexTypes} from './options';

export type ProfileFacts = {height: number; sex: Sex; birthDate: Date; bodyType: BodyType};

export type WeightProfileProps = {
  biometricProfile: BiometricProfile;
  isDataSending: boolean;
  hasFailed?: boolean;
  /** Gets what was changed, and the first time all of it. */
  onSubmit: (facts: Partial<ProfileFacts>) => void;
  setSubmitButton: (button: ReactNode) => void;
};

/**
 * What the fields hold rather than what is saved: the height is text, stripped of dots, commas and
 * blanks, so "1 80" becomes "180", and the pickers hold whole items.
 */
type Values = {height: string; sex?: PickerItem; birthDate?: Date; bodyType?: PickerItem};

/** What a weighing needs to know of the user. */
export const WeightProfile = ({
  biometricProfile,
  isDataSending,
  hasFailed,
  onSubmit,
  setSubmitButton,
}: WeightProfileProps) => {
  const {control, canSave, handleSubmit, handleChange} = useChangeForm(toValues(biometricProfile), {
    hasFailed,
  });
  // A first submission must send everything: the body type may be a default the user never
  // touched, and sending changes alone would leave it out. Later, going from 180 to 182 sends only
  // {height: 182}.
  const submit = biometricProfile.isBioProfileFilled ? handleChange : handleSubmit;
  return (
    <FormPage>
      <FormField
        control={control}
        name="height"
        label="Рост"
        placeholder="Введите рост"
        keyboardType="number-pad"
        parse={text => text.replace(/[.,\s]/g, '')}
        rules={[
          filled(REQUIRED),
          atLeast(MIN_HEIGHT, 'см'),
          atMost(MAX_HEIGHT, 'см'),
          text => isInteger(Number(text)),
        ]}
      />
      <PickerField
        control={control}
        name="sex"
        label="Пол"
        placeholder="Выберите пол"
        options={sexTypes}
        rules={[validatePickerValue]}
      />
      <PickerField
        control={control}
        name="birthDate"
        label="Дата рождения"
        placeholder="Не указана"
        minDate={MIN_DATE}
        maxDate={MAX_DATE}
        rules={[(date?: Date) => Boolean(date) || REQUIRED]}
      />
      <PickerField
        control={control}
        name="bodyType"
        label="Телосложение"
        placeholder="Выберите телосложение"
        options={bodyTypes}
        rules={[validatePickerValue]}
      />
      <SubmitButton
        title="Сохранить"
        setButton={setSubmitButton}
        submitHandle={submit(values => onSubmit(toFacts(values)))}
        isDisabled={!canSave}
        isLoading={isDataSending}
      />
    </FormPage>
  );
};

/**
 * May stand below the component, as it is read only on render, after the module has run.
 */
const REQUIRED = 'Обязательное поле';

/**
 * A missing height gives an empty field, and an unknown sex or body type the first item of its
 * list. The birth date has no default, so its rule asks for one.
 */
const toValues = ({height, sex, birthDate, bodyType}: BiometricProfile): Values => ({
  height: height ? String(height) : '',
  sex: sexTypes.find(({value}) => value === sex) ?? sexTypes[0],
  birthDate,
  bodyType: bodyTypes.find(({value}) => value === bodyType) ?? bodyTypes[0],
});

/** Of values that have kept all rules. */
const toFacts = ({height, sex, birthDate, bodyType}: Partial<Values>) =>
  ({
    ...(height && {height: Number(height)}),
    ...(sex && {sex: sex.value}),
    ...(birthDate && {birthDate}),
    ...(bodyType && {bodyType: bodyType.value}),
  }) as Partial<ProfileFacts>;
