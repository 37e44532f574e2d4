import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export type NotificationsRequestPermissionProps = {
  onNotificationAllow: () => void;
  onNotificationDeny: () => void;
};

export const NotificationsRequestPermission = ({
  onNotificationAllow,
  onNotificationDeny,
}: NotificationsRequestPermissionProps) => (
  <ActionPageTemplate
    iconName="IconBellOnFilled"
    title="Разрешите уведомления"
    subtitle="Чтобы получать сообщения от устройств и полезную информацию от Corvane"
  >
    <Button size="large" mt={16} onPress={onNotificationAllow}>
      Разрешить
    </Button>
    <Button size="large" mt={2} color="secondary" onPress={onNotificationDeny}>
      Не сейчас
    </Button>
  </ActionPageTemplate>
);
