import {Children, type ReactNode} from 'react';
import {Box, Divider} from '@/shared/ui/atoms';
import {CardWithActions, SeparatedElements} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {SwitchItem, type SwitchItemProps} from './switch-item';

/** The switches of an appliance's page; no card for an appliance that has none. */
export const SettingsCard = ({title = 'Настройки', children}: {title?: string; children: ReactNode}) =>
  Children.toArray(children).length > 0 && (
    <CardWithActions title={title}>
      <SeparatedElements separatorComponent={Separator} py="4px">
        {children}
      </SeparatedElements>
    </CardWithActions>
  );

type Props = Pick<SwitchItemProps, 'value' | 'disabled' | 'onChange'>;

export const SoundSwitch = (props: Props) => (
  <SwitchItem {...props} title="Звуковые сигналы" icon="IconBellOffFilled" />
);

export const LockSwitch = (props: Props) => (
  <SwitchItem {...props} title="Блокировка устройства" icon="IconLockOnLock" />
);

const Separator = () => (
  <Box px={12}>
    <Divider backgroundColor={useTheme().palette.card.quarternary} />
  </Box>
);
