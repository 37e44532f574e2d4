import {type ReactNode, useState} from 'react';
import {useForm} from 'react-hook-form';
import {convert} from '@/shared/lib/antropometric-utils';
import {getddMMyyyyHHmm} from '@/shared/lib/dates';
import {getValidNumber} from '@/shared/lib/numbers';
import {atLeast, atMost, isNumberOrFloat, readsAsNumber} from '@/shared/lib/validators';
import {type FieldRow, FormField, filled} from '@/shared/ui/form';
import {TextField} from '@/shared/ui/molecules';
import {SubmitButton} from '@/shared/ui/organisms';
import {useTheme} from '@/shared/ui/theme';

type Values = {kilograms: string};

export type WeightFormProps = {
  /** Grams; without them the field is empty. */
  weight?: number | null;
  placeholder?: string;
  /** When the weighing was, which nobody can change. */
  date?: Date;
  isLoading: boolean;
  /** Gets whole grams. */
  onSubmit: (weight: number) => void;
  setSubmitButton: (button: ReactNode) => void;
};

/** A person's weight in kilograms. What saves it stands in the screen's header. */
export const WeightForm = ({
  weight,
  placeholder = 'Введите вес',
  date,
  isLoading,
  onSubmit,
  setSubmitButton,
}: WeightFormProps) => {
  const {tertiary} = useTheme().palette.text;
  const {control, formState, handleSubmit} = useForm<Values>({
    defaultValues: {kilograms: weight ? String(weight / 1000) : ''},
  });
  const [isEdited, setIsEdited] = useState(false);
  // A weighing may also be confirmed as it was; a target that is no other needs no saving.
  const isWorthSaving = date ? isEdited : formState.isDirty;
  return (
    <>
      {date && (
        <TextField
          label="Дата"
          value={getddMMyyyyHHmm(date)}
          editable={false}
          startCaption=" "
          style={{color: tertiary}}
        />
      )}
      <FormField
        control={control}
        {...kilograms}
        placeholder={placeholder}
        onChange={() => setIsEdited(true)}
      />
      <SubmitButton
        title="Сохранить"
        setButton={setSubmitButton}
        submitHandle={handleSubmit(values => onSubmit(convert.kilogramsToGrams(Number(values.kilograms))))}
        isDisabled={!isWorthSaving}
        isLoading={isLoading}
      />
    </>
  );
};

const kilograms: FieldRow<Values> = {
  name: 'kilograms',
  label: 'Вес',
  keyboardType: 'numeric',
  parse: getValidNumber,
  rules: [filled('Обязательное поле'), atLeast(5, 'кг'), atMost(180, 'кг'), isNumberOrFloat, readsAsNumber],
};
