import {DeviceButton, type DeviceButtonProps} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';

export type AppSettingsProps = {
  appearanceLabel?: string;
  isLocalizationAvailable: boolean;
  isNotificationsAvailable: boolean;
  isPasswordChangeAvailable: boolean;
  onAppearanceUpdatePress: () => void;
  onAppLanguagePress: () => void;
  onChangePasswordPress: () => void;
  onNotificationPress: () => void;
};

export const AppSettings = (props: AppSettingsProps) => (
  <PageTemplate
    isScrollable
    backgroundVariant="additional"
    scrollViewProps={{contentContainerStyle: {padding: 12, gap: 8}}}
  >
    {props.isNotificationsAvailable && (
      <Row
        title="Уведомления"
        description="Настройка Push-уведомлений"
        icon="IconBellOffFilled"
        onPress={props.onNotificationPress}
      />
    )}
    {props.isPasswordChangeAvailable && (
      <Row title="Изменение пароля" icon="IconLockOffLock" onPress={props.onChangePasswordPress} />
    )}
    {props.isLocalizationAvailable && (
      <Row
        title="Язык приложения"
        description="Русский"
        icon="IconFlagRUS"
        onPress={props.onAppLanguagePress}
      />
    )}
    <Row
      title="Тема приложения"
      description={props.appearanceLabel}
      icon="IconLightOn"
      onPress={props.onAppearanceUpdatePress}
    />
  </PageTemplate>
);

const Row = (props: DeviceButtonProps) => <DeviceButton variant="tertiary" withChevron {...props} />;
