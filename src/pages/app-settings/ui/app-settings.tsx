import {Menu} from '@/widgets/menu';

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
  <Menu
    rows={[
      props.isNotificationsAvailable && {
        title: 'Уведомления',
        description: 'Настройка Push-уведомлений',
        icon: 'IconBellOffFilled',
        onPress: props.onNotificationPress,
      },
      props.isPasswordChangeAvailable && {
        title: 'Изменение пароля',
        icon: 'IconLockOffLock',
        onPress: props.onChangePasswordPress,
      },
      props.isLocalizationAvailable && {
        title: 'Язык приложения',
        description: 'Русский',
        icon: 'IconFlagRUS',
        onPress: props.onAppLanguagePress,
      },
      {
        title: 'Тема приложения',
        description: props.appearanceLabel,
        icon: 'IconLightOn',
        onPress: props.onAppearanceUpdatePress,
      },
    ]}
  />
);
