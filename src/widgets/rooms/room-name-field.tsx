/*
 * Asks for a room's name and refuses one that is already taken. The form belongs to the caller,
 * who passes its `control` and may put rules of its own in front.
 */
import type {Control} from 'react-hook-form';
import {getNameValidator} from '@/shared/lib/validators';
import {FormField, type Rule} from '@/shared/ui/form';

export type RoomNameValues = {roomName: string};

type RoomNameFieldProps = {
  control: Control<RoomNameValues>;
  /** The names that are taken. */
  existedRoomNames: string[];
  /** Checked before the name itself. */
  rules?: Rule<RoomNameValues>[];
  /** The keyboard's last key. */
  onSubmit?: () => void;
};

/**
 * Made once for all fields; the taken names go in with each check.
 */
const checkName = getNameValidator({alreadyExistMsg: 'У вас уже есть комната с таким именем'});

export const RoomNameField = ({control, existedRoomNames, rules = [], onSubmit}: RoomNameFieldProps) => (
  <FormField
    name="roomName"
    control={control}
    rules={[...rules, name => checkName(name, existedRoomNames)]}
    label="Название комнаты"
    placeholder="Например, спальня"
    maxLength={20}
    autoFocus
    onSubmitEditing={onSubmit}
  />
);
