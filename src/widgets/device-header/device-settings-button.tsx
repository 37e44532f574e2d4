/*
 * Opens the settings from a header; the icon has no text, so the label names it for screen
 * readers.
 */
import {Icon} from '@/shared/ui/atoms';
import {HeaderItem} from '@/shared/ui/molecules';

export const DeviceSettingsButton = ({onPress}: {onPress: () => void}) => (
  <HeaderItem aria-label="Настройки устройства" hitSlop={12} style={{marginRight: 20}} onPress={onPress}>
    <Icon name="IconSettingsFilled" size={24} />
  </HeaderItem>
);
