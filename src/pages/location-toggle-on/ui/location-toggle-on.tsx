import {Button} from '@/shared/ui/molecules';
import {ActionPageTemplate} from '@/shared/ui/templates';

export const LocationToggleOn = ({onLocationToggle}: {onLocationToggle: () => void}) => (
  <ActionPageTemplate
    iconName="IconInformationAttentionTriangleRound"
    title="Включите геолокацию на своем устройстве"
    subtitle="Чтобы приложение могло связываться с устройствами"
  >
    <Button size="large" mt={16} onPress={onLocationToggle}>
      Продолжить
    </Button>
  </ActionPageTemplate>
);
