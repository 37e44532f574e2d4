/*
 * Builds a page that asks for geolocation; the key under buttons is also the handler's prop name.
 */
import {resultPage} from '@/shared/ui/templates';

export const LocationToggleOn = resultPage({
  iconName: 'IconInformationAttentionTriangleRound',
  title: 'Включите геолокацию на своем устройстве',
  subtitle: 'Чтобы приложение могло связываться с устройствами',
  buttons: {onLocationToggle: 'Продолжить'},
});
