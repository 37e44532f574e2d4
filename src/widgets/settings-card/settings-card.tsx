import {Children, type ReactNode} from 'react';
import {Box, Divider} from '@/shared/ui/atoms';
import {CardWithActions, SeparatedElements} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {SwitchItem} from './switch-item';

/** The switches of an appliance's page; no card for an appliance that has none. */
export const SettingsCard = ({title = 'Настройки', children}: {title?: string; children: ReactNode}) =>
  Children.toArray(children).length > 0 && (
    <CardWithActions title={title}>
      <SeparatedElements separatorComponent={Separator} py="4px">
        {children}
      </SeparatedElements>
    </CardWithActions>
  );

/** The props of a page whose appliance has sound and lock. It hands them on to both switches as they are. */
export type SoundAndLock = {
  hasSoundNotifications: boolean;
  isBlocked: boolean;
  onChangeNotifications: (isOn: boolean) => void;
  onChangeBlock: (isBlocked: boolean) => void;
};

type Props = SoundAndLock & {disabled?: boolean};

export const SoundSwitch = ({hasSoundNotifications, disabled, onChangeNotifications}: Props) => (
  <SwitchItem
    title="Звуковые сигналы"
    icon="IconBellOffFilled"
    value={hasSoundNotifications}
    disabled={disabled}
    onChange={onChangeNotifications}
  />
);

export const LockSwitch = ({isBlocked, disabled, onChangeBlock}: Props) => (
  <SwitchItem
    title="Блокировка устройства"
    icon="IconLockOnLock"
    value={isBlocked}
    disabled={disabled}
    onChange={onChangeBlock}
  />
);

const Separator = () => (
  <Box px={12}>
    <Divider backgroundColor={useTheme().palette.card.quarternary} />
  </Box>
);
