/*
 * Wraps the form's text field to hide what is typed, with a button that shows and hides it again.
 * The caller's props are spread last, so one of the same name replaces what is set here: an
 * `endAndorment` of its own takes the eye's place.
 */
import {useState} from 'react';
import type {FieldValues} from 'react-hook-form';
import {getInsets} from '@/shared/lib/insets';
import {Icon, TouchableOpacity} from '../atoms';
import {FormField, type FormFieldProps} from './form-field';

export type PasswordFieldProps<Values extends FieldValues> = FormFieldProps<Values> & {hasEye?: boolean};

/** Its characters are hidden until a press on the eye. */
export const PasswordField = <Values extends FieldValues>({
  hasEye = true,
  ...field
}: PasswordFieldProps<Values>) => {
  // Each field keeps this for itself, so two on a page open separately. With `hasEye` false
  // nothing here sets it to true.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FormField
      secureTextEntry={!isOpen}
      keyboardType={isOpen ? 'visible-password' : 'default'} // or Android's suggest words, and leave blanks behind them
      autoCapitalize="none"
      autoCorrect={false}
      endAndorment={
        hasEye && (
          <TouchableOpacity
            aria-label={isOpen ? 'Скрыть пароль' : 'Показать пароль'}
            hitSlop={getInsets(12)}
            onPress={() => setIsOpen(!isOpen)}
          >
            <Icon name={isOpen ? 'IconEyeOff' : 'IconEyeOn'} size={24} color="disable" />
          </TouchableOpacity>
        )
      }
      {...field}
    />
  );
};
