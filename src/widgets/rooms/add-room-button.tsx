import {Button} from '@/shared/ui/molecules';

/** Closes a list of rooms. */
export const AddRoomButton = ({onPress}: {onPress: () => void}) => (
  <Button size="large" variant="text" mt="8px" onPress={onPress}>
    Добавить комнату
  </Button>
);
