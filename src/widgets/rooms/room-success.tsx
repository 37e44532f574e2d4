/*
 * Tells that a room is ready for devices, under a title the caller words; its one button calls
 * `onDone`.
 */
import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export type RoomSuccessProps = {onDone: () => void};

export const RoomSuccess = ({title, onDone}: RoomSuccessProps & {title: string}) => (
  <ActionPageTemplate
    iconName="IconCheck"
    title={title}
    subtitle="Теперь вы можете добавить в эту комнату устройства"
  >
    <Button size="large" mt={4} onPress={onDone}>
      Хорошо
    </Button>
  </ActionPageTemplate>
);
