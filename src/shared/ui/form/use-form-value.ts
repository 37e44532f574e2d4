import {type Control, type FieldPath, type FieldValues, useController} from 'react-hook-form';

/** Answers a message when the value is wrong, and nothing or true when it is right. */
export type Rule<Values extends FieldValues, Value = string> = (
  value: Value,
  values: Values,
) => string | boolean | undefined;

export type FormValueProps<Values extends FieldValues, Value> = {
  name: FieldPath<Values>;
  /** The first rule that is broken gives the message. */
  rules?: readonly Rule<Values, Value>[];
  /** Of the form around it, unless given. */
  control?: Control<Values>;
  /** A message from elsewhere, for a value that breaks no rule. */
  error?: string;
};

/** One value of a form, with the message about it. `empty` stands for a value that the form doesn't have yet. */
export const useFormValue = <Values extends FieldValues, Value>(
  {name, rules = [], control, error}: FormValueProps<Values, Value>,
  empty: Value,
) => {
  const {field, fieldState} = useController({
    name,
    control,
    rules: {validate: (value, values) => firstMessage(rules, value ?? empty, values)},
  });
  return {...field, value: (field.value ?? empty) as Value, message: fieldState.error?.message || error};
};

const firstMessage = <Values extends FieldValues, Value>(
  rules: readonly Rule<Values, Value>[],
  value: Value,
  values: Values,
) => {
  for (const rule of rules) {
    const verdict = rule(value, values);
    if (verdict !== true && verdict !== undefined) return verdict;
  }
};
