/*
 * Picks a snack's colours from the palette by its type. "info" has its own text and button
 * colours, while the other types share white ones and differ in their background.
 */
import type {SnackType} from '@/shared/lib/snack';
import type {Theme} from '../../theme';

export const getSnackBackgroundColor = ({palette}: Theme, type: SnackType) =>
  ({
    error: palette.status.error,
    warning: palette.status.attention,
    success: palette.status.success,
    info: palette.content.additional,
  })[type];

export const getSnackTextColor = ({palette}: Theme, type: SnackType) =>
  type === 'info' ? palette.text.onColor : palette.text.white;

/** Of "Обновить" and the close icon. */
export const getSnackButtonColor = ({palette}: Theme, type: SnackType) =>
  type === 'info' ? palette.button.tertiary : palette.button.white;
