import {getNameValidator} from '@/shared/lib/validators';
import {filled} from '@/shared/ui/form';
import {TypeOnePage, type TypeOnePageProps} from './type-one-page';

export type DeviceNamePageProps = Pick<
  TypeOnePageProps,
  'title' | 'placeholder' | 'needsChange' | 'onSubmit'
> & {
  /** What the field starts with; a later value doesn't change what is typed. */
  deviceName: string;
  /** The names that are taken. */
  existedDeviceNames: string[];
  submitTitle: string;
  isLoading?: boolean;
};

const isGiven = filled('Имя устройства не может быть пустым');
const checkName = getNameValidator({alreadyExistMsg: 'Устройство с таким именем уже есть'});

/** The page on which a device gets its name. It is handed on as it was typed. */
export const DeviceNamePage = ({
  deviceName,
  existedDeviceNames,
  submitTitle,
  isLoading = false,
  ...page
}: DeviceNamePageProps) => (
  <TypeOnePage
    {...page}
    initial={deviceName}
    rules={[isGiven, name => checkName(name, existedDeviceNames)]}
    aria-label="Имя устройства"
    maxLength={20}
    autoCorrect={false}
    spellCheck={false}
    buttonTitle={submitTitle}
    isLoading={isLoading}
  />
);
