/*
 * Asks for the name of a new room and hands it to the caller once it passes validation. The button
 * and the field share one submit function.
 */
import {useForm} from 'react-hook-form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {RoomNameField, type RoomNameValues} from '@/widgets/rooms';

export type RoomCreateProps = {
  existedRoomNames: string[];
  onSetName: (values: RoomNameValues) => void;
  isSendingRoom: boolean;
};

export const RoomCreate = ({existedRoomNames, onSetName, isSendingRoom}: RoomCreateProps) => {
  // Dirty is measured against these defaults, so a field put back to its first value disables the
  // button again. After a failed submit the error is not checked again until the next one.
  const {control, formState, handleSubmit} = useForm({
    defaultValues: {roomName: ''},
    reValidateMode: 'onSubmit',
  });
  // Calls onSetName only with valid values. The field gets undefined instead while a name is being
  // sent, so it cannot submit a second time.
  const submit = handleSubmit(onSetName);
  return (
    <FormPage
      footer={
        <Button size="large" disabled={!formState.isDirty} isLoading={isSendingRoom} onPress={submit}>
          Сохранить
        </Button>
      }
    >
      <RoomNameField
        control={control}
        existedRoomNames={existedRoomNames}
        onSubmit={formState.isDirty && !isSendingRoom ? submit : undefined}
      />
    </FormPage>
  );
};
