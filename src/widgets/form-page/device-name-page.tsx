import {useForm} from 'react-hook-form';
import {getNameValidator} from '@/shared/lib/validators';
import {FormField, filled} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage, type FormPageProps} from '@/shared/ui/templates';

export type DeviceNamePageProps = Pick<FormPageProps, 'title'> & {
  /** What the field starts with; a later value doesn't change what is typed. */
  deviceName: string;
  /** The names that are taken. */
  existedDeviceNames: string[];
  placeholder?: string;
  submitTitle: string;
  /** Only a name other than the one that the field starts with can be sent. */
  needsChange?: boolean;
  isLoading?: boolean;
  /** Gets the name as it was typed. */
  onSubmit: (name: string) => void;
};

const isGiven = filled('Имя устройства не может быть пустым');
const checkName = getNameValidator({alreadyExistMsg: 'Устройство с таким именем уже есть'});

/** The page on which a device gets its name. */
export const DeviceNamePage = ({
  title,
  deviceName,
  existedDeviceNames,
  placeholder,
  submitTitle,
  needsChange = false,
  isLoading = false,
  onSubmit,
}: DeviceNamePageProps) => {
  const {control, formState, handleSubmit} = useForm({defaultValues: {deviceName}});
  const submit = handleSubmit(values => onSubmit(values.deviceName));
  const isDisabled = needsChange && !formState.isDirty;
  return (
    <FormPage
      title={title}
      footer={
        <Button size="large" disabled={isDisabled} isLoading={isLoading} onPress={submit}>
          {submitTitle}
        </Button>
      }
    >
      <FormField
        name="deviceName"
        control={control}
        rules={[isGiven, name => checkName(name, existedDeviceNames)]}
        aria-label="Имя устройства"
        placeholder={placeholder}
        maxLength={20}
        autoFocus
        autoCorrect={false}
        spellCheck={false}
        onSubmitEditing={isDisabled || isLoading ? undefined : submit}
      />
    </FormPage>
  );
};
