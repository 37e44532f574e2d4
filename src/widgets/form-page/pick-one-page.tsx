import {useForm} from 'react-hook-form';
import type {PickerItem} from '@/shared/lib/picker-lists';
import {validatePickerValue} from '@/shared/lib/validators';
import {Button} from '@/shared/ui/molecules';
import {PickerField} from '@/shared/ui/organisms';
import {FormPage} from '@/shared/ui/templates';

type PickOnePageProps = {
  label: string;
  placeholder?: string;
  options: PickerItem[];
  /** What the page opens with. What the appliance reports later does not move the field. */
  initial?: PickerItem;
  buttonTitle: string;
  onSubmit: (item: PickerItem) => void;
};

/** Has one value chosen from a list, and sends it. */
export const PickOnePage = ({initial, buttonTitle, onSubmit, ...field}: PickOnePageProps) => {
  const {control, handleSubmit} = useForm<{picked?: PickerItem}>({defaultValues: {picked: initial}});
  const submit = handleSubmit(({picked}) => picked && onSubmit(picked));
  return (
    <FormPage
      footer={
        <Button size="large" onPress={submit}>
          {buttonTitle}
        </Button>
      }
    >
      <PickerField {...field} control={control} name="picked" rules={[validatePickerValue]} />
    </FormPage>
  );
};
