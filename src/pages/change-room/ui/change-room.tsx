import type {ReactNode} from 'react';
import {useForm} from 'react-hook-form';
import {filled} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';
import {RoomNameField, type RoomNameValues} from '@/widgets/rooms';

export type ChangeRoomProps = {
  /** What the field starts with. */
  roomName: string;
  existedRoomNames: string[];
  /** The last room stays. */
  isRoomLast: boolean;
  isRemoving?: boolean;
  onUpdateName: (values: RoomNameValues) => void;
  onRemove: () => void;
  renderSubmit: (submit: {handleSubmit: () => void; isSubmitDisabled: boolean}) => ReactNode;
};

const rules = [filled('Имя комнаты не может быть пустым')];

export const ChangeRoom = ({
  roomName,
  existedRoomNames,
  isRoomLast,
  isRemoving = false,
  onUpdateName,
  onRemove,
  renderSubmit,
}: ChangeRoomProps) => {
  const {control, formState, handleSubmit} = useForm({defaultValues: {roomName}});
  const submit = {handleSubmit: handleSubmit(onUpdateName), isSubmitDisabled: !formState.isDirty};
  return (
    <>
      <FormPage
        footer={
          !isRoomLast && (
            <Button size="large" variant="text" isLoading={isRemoving} onPress={onRemove}>
              Удалить комнату
            </Button>
          )
        }
      >
        <RoomNameField
          control={control}
          existedRoomNames={existedRoomNames}
          rules={rules}
          onSubmit={submit.isSubmitDisabled ? undefined : submit.handleSubmit}
        />
      </FormPage>
      {renderSubmit(submit)}
    </>
  );
};
