/*
 * Lets a weight be typed in grams or ounces and submits it as text. The unit picks the label,
 * keyboard and rules from `fields`, and `getValidNumber` parses what is typed. The caller draws
 * the button through `renderSubmit`, which gets the validating submit and whether there is
 * anything to save.
 */
import type {ReactNode} from 'react';
import {useForm} from 'react-hook-form';
import type {Unit} from '@/entities/products';
import {getValidNumber} from '@/shared/lib/numbers';
import {atLeast, atMost, WRONG_NUMBER} from '@/shared/lib/validators';
import {type FieldRow, FormField, filled} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';

type ScaleEditValues = {weight: string};

export type ScaleEditFormProps = {
  initialValues?: ScaleEditValues;
  unit: Unit;
  onSubmit: (values: ScaleEditValues) => void;
  /** What saves the weight; it stands under the field. */
  renderSubmit: (submit: {handleSubmit: () => void; disableSubmit: boolean}) => ReactNode;
};

/** The weight of a product, typed by hand. */
export const ScaleEditForm = ({
  initialValues = {weight: ''},
  unit,
  onSubmit,
  renderSubmit,
}: ScaleEditFormProps) => {
  // The initial values are taken at the first drawing and are what `isDirty` compares with; other
  // ones passed later do not refill the field.
  const {control, formState, handleSubmit} = useForm({defaultValues: initialValues});
  return (
    <>
      <FormField
        control={control}
        name="weight"
        autoFocus
        placeholder="0"
        parse={getValidNumber}
        {...fields[unit]}
      />
      {renderSubmit({handleSubmit: handleSubmit(onSubmit), disableSubmit: !formState.isDirty})}
    </>
  );
};

/** For `renderSubmit`: at the foot of a page. */
export const saveButton: ScaleEditFormProps['renderSubmit'] = ({handleSubmit, disableSubmit}) => (
  <Button size="large" mt="auto" disabled={disableSubmit} onPress={handleSubmit}>
    Сохранить
  </Button>
);

type Field = Pick<FieldRow<ScaleEditValues>, 'label' | 'keyboardType' | 'rules'>;

/**
 * Undefined means that the value passes. The patterns carry no `g` flag, so `test` keeps no
 * position between calls.
 */
const written = (form: RegExp) => (value: string) => (form.test(value) ? undefined : WRONG_NUMBER);

/**
 * Grams are whole numbers, ounces have at most one decimal: `.1` and `176.4` fit, `5.` does not.
 * The ounce pattern also matches an empty text, so `filled` has to stay.
 */
const fields: Record<Unit, Field> = {
  g: {
    label: 'Вес в граммах',
    keyboardType: 'number-pad',
    rules: [filled('Обязательное поле'), atLeast(1, 'грамм'), atMost(5000, 'грамм'), written(/^\d+$/)],
  },
  oz: {
    label: 'Вес в унциях',
    keyboardType: 'decimal-pad',
    rules: [
      filled('Обязательное поле'),
      atLeast(0.1, 'унция'),
      atMost(176.4, 'унции'),
      written(/^\d*(\.\d)?$/),
    ],
  },
};
