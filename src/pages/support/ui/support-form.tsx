/*
 * Collects an email, a message and images into one support request. react-hook-form holds the
 * values and runs the field rules; only when they pass does submit check the total size of the
 * files and hand the request to onSubmit. The submit button is passed out through setSubmitButton,
 * so the parent decides where it stands.
 */
import type {ReactNode} from 'react';
import {type Control, useController, useForm, useWatch} from 'react-hook-form';
import {Keyboard} from 'react-native';
import {Snack, untilTouched} from '@/shared/lib/snack';
import {maxLength, minLength, required, validateEmail} from '@/shared/lib/validators';
import {emailInput, FormField} from '@/shared/ui/form';
import {
  type AttachedFile,
  FilesFormField,
  type FilesFormFieldProps,
  SubmitButton,
} from '@/shared/ui/organisms';
import {
  AVAILABLE_EXTENSIONS,
  areTooLarge,
  MAX_FILES,
  MAX_FILES_SIZE,
  MAX_TEXT_FIELD_LENGTH,
  MIN_TEXT_FIELD_LENGTH,
} from './limits';

export type SupportRequest = {email: string; text: string; attachments: AttachedFile[]};

export type SupportFormProps = {
  /** Of the account; may be empty. */
  email: string;
  isSubmittingData: boolean;
  onSubmit: (request: SupportRequest) => void;
  pickImages: FilesFormFieldProps['openFilePicker'];
  setSubmitButton: (button: ReactNode) => void;
};

/**
 * The validators are built once here, as their limits do not depend on props.
 */
const isGiven = required({message: 'Обязательно для заполнения'});
const isLongEnough = minLength({size: MIN_TEXT_FIELD_LENGTH});
const isShortEnough = maxLength({size: MAX_TEXT_FIELD_LENGTH});

export const SupportForm = ({
  email,
  isSubmittingData,
  onSubmit,
  pickImages,
  setSubmitButton,
}: SupportFormProps) => {
  // Default values are read on the first render, so a later email prop does not change the field.
  // They are also what isDirty compares with: a prefilled email alone leaves the submit button
  // disabled.
  const {control, formState, handleSubmit, setFocus} = useForm<SupportRequest>({
    defaultValues: {email, text: '', attachments: []},
  });
  // The total size is checked here and not by a field rule, so excess is told in a snack and the
  // form keeps its values. The keyboard is dismissed before the snack appears. The text goes out
  // trimmed, just as its rules measured it.
  const submit = ({text, ...request}: SupportRequest) => {
    if (!areTooLarge(request.attachments)) return onSubmit({...request, text: text.trim()});
    Keyboard.dismiss();
    Snack.info({
      message: `Общий размер вложений не должен превышать ${MAX_FILES_SIZE} мб.`,
      ...untilTouched,
    });
  };
  // Focus starts in the email field when the account has none, otherwise in the message. The
  // "submit" behaviour keeps the email field from blurring by itself, so the keyboard can stay up
  // while focus moves to the text.
  return (
    <>
      <FormField
        control={control}
        name="email"
        label="Email"
        placeholder="name@example.com"
        rules={[isGiven, validateEmail()]}
        {...emailInput}
        autoFocus={!email}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('text')}
      />
      <Message control={control} autoFocus={Boolean(email)} />
      <Attachments control={control} pickImages={pickImages} />
      <SubmitButton
        title="Отправить"
        setButton={setSubmitButton}
        submitHandle={handleSubmit(submit)}
        isDisabled={!formState.isDirty}
        isLoading={isSubmittingData}
      />
    </>
  );
};

type PartProps = {control: Control<SupportRequest>};

/**
 * Length is checked on the trimmed text, so 20 spaces and "hi" count as 2 and fail the minimum of
 * 20. Watching the text here keeps the counter's renders on each keystroke within this component.
 */
const Message = ({control, autoFocus}: PartProps & {autoFocus: boolean}) => (
  <FormField
    control={control}
    name="text"
    label="Текст обращения"
    placeholder="Расскажите нам, что произошло или перестало работать"
    rules={[isGiven, text => isLongEnough(text.trim()), text => isShortEnough(text.trim())]}
    endCaption={`${useWatch({control, name: 'text'}).length}/${MAX_TEXT_FIELD_LENGTH}`}
    multiline
    inputHeight={204}
    textAlignVertical="top"
    autoFocus={autoFocus}
  />
);

/**
 * Binds the file list to the form by useController, so attachments are submitted together with the
 * text fields.
 */
const Attachments = ({control, pickImages}: PartProps & Pick<SupportFormProps, 'pickImages'>) => {
  const {field} = useController({control, name: 'attachments'});
  return (
    <FilesFormField
      value={field.value}
      onChange={field.onChange}
      maxFiles={MAX_FILES}
      openFilePicker={pickImages}
      helperText={`Изображения должны быть в формате  ${AVAILABLE_EXTENSIONS.join(', ')}, общим весом не более ${MAX_FILES_SIZE} мб.`}
    />
  );
};
