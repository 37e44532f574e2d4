/*
 * Builds the page for a scan that found nothing, with a retry and a way to support.
 */
import {resultPage} from '@/shared/ui/templates';

export const ScanningNotFound = resultPage({
  iconName: 'IconInformationAttentionTriangleRound',
  title: 'Устройства не найдены',
  subtitle: 'Проверьте соединение Bluetooth и повторите попытку',
  buttons: {onConnectionRetry: 'Повторить', onSupportClick: 'Техподдержка'},
});
