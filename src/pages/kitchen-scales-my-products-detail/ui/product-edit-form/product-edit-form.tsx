/*
 * Draws the rows from the fields module, a checkbox below them and whatever renderSubmit returns.
 * The values live in the form of useChangeForm. A submit goes through the handler chosen for a new
 * or a known product, then through the check of the sum, and only then reaches onSubmit.
 */
import type {ReactNode} from 'react';
import {useController} from 'react-hook-form';
import {alert} from '@/shared/platform/alert';
import {Box, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {FormField, useChangeForm} from '@/shared/ui/form';
import {Checkbox} from '@/shared/ui/molecules';
import {numberFields, type ProductValues, titleField, uniqueName, weighsTooMuch} from './fields';

export type {ProductValues} from './fields';

export type ProductEditFormProps = {
  /**
   * Leave it out for a new product.
   */
  initialValues?: ProductValues;
  /** What the product must not be called. */
  existedNames: string[];
  /** Gets what was changed; of a new product all. */
  onSubmit: (change: Partial<ProductValues>) => void;
  hasFailed?: boolean;
  /** What saves the product; it stands under the fields. */
  renderSubmit: (submit: {handleSubmit: () => void; disableSubmit: boolean}) => ReactNode;
};

/** A product of the person's own, with the nutrition of 100 grams. */
export const ProductEditForm = ({
  initialValues = newProduct,
  existedNames,
  onSubmit,
  hasFailed,
  renderSubmit,
}: ProductEditFormProps) => {
  const {control, canSave, getValues, handleChange, handleSubmit, setFocus} = useChangeForm(initialValues, {
    hasFailed,
  });
  // Compared by identity: blank values that a caller makes itself count as a known product, and
  // are saved through handleChange.
  const handle = initialValues === newProduct ? handleSubmit : handleChange;
  // The sum needs all three values, and the change may hold just one. If proteins stay at 50 and
  // fats go from 20 to 60, the change alone shows 60, while getValues gives 110.
  const submit = handle(change =>
    weighsTooMuch(getValues())
      ? alert(
          'Возможно, ошибка в значениях',
          'Сумма значений БЖУ не может быть больше 100, т.к. формируется из расчета на 100г',
          [{text: 'Понятно'}],
        )
      : onSubmit(change),
  );
  // The checkbox is not one of the rows, so it is tied to the form here; the box and its text
  // switch the same value.
  const {field} = useController({control, name: 'isSaveForAllUsers'});
  // The taken names come with the props, so their rule can only be added here.
  const rows = [{...titleField, rules: [...titleField.rules, uniqueName(existedNames)]}, ...numberFields];
  return (
    <>
      {rows.map((row, at) => {
        // The last row has no next one: its key closes the keyboard, while the others keep it open
        // and move the focus on.
        const next = rows[at + 1]?.name;
        return (
          <FormField
            key={row.name}
            control={control}
            {...row}
            submitBehavior={next ? 'submit' : 'blurAndSubmit'}
            onSubmitEditing={() => next && setFocus(next)}
          />
        );
      })}
      <Box flexDirection="row" alignItems="center" style={{gap: 12}}>
        <Checkbox aria-label={FOR_ALL} value={field.value} onChange={field.onChange} />
        <TouchableOpacity style={{flex: 1}} onPress={() => field.onChange(!field.value)}>
          <Typography variant="text2">{FOR_ALL}</Typography>
        </TouchableOpacity>
      </Box>
      {renderSubmit({handleSubmit: submit, disableSubmit: !canSave})}
    </>
  );
};

/**
 * Both the visible text and the accessible name of the box.
 */
const FOR_ALL = 'Сохранить для всех пользователей приложения';

/**
 * One object for all renders, since the form knows a new product by this very reference.
 */
const newProduct: ProductValues = {
  title: '',
  proteins: '',
  fats: '',
  carbohydrates: '',
  totalKKal: '',
  isSaveForAllUsers: false,
};
