/*
 * Draws the iron's page from its status: a status view, one button and the safe mode switch. The
 * status picks the button's look from one table and its handler from another, so both must cover
 * the same statuses. The page holds no state; safe mode comes in as a prop and changes go back
 * through a callback.
 */
import {type IronDirection, type IronPageStatus, IronStatus} from '@/entities/iron';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton, type DeviceButtonProps} from '@/shared/ui/molecules';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {ControlPageSkeleton} from '@/widgets/control-page-skeleton';
import {SettingsCard, SwitchItem} from '@/widgets/settings-card';

export type IronProps = {
  status: IronPageStatus;
  direction: IronDirection;
  isSafeMode: boolean;
  isLoading: boolean;
  onChangeSafeMode: (isOn: boolean) => void;
  onTurnOff: () => void;
  onReconnect: () => void;
};

export const Iron = ({
  status,
  direction,
  isSafeMode,
  isLoading,
  onChangeSafeMode,
  onTurnOff,
  onReconnect,
}: IronProps) => {
  if (isLoading) return <ControlPageSkeleton />;
  // The one button reconnects when the iron is not available and turns it off when it is on. OFF
  // has no handler, as its disabled button just tells the user to move the iron.
  const press = {NOT_AVAILABLE: onReconnect, ON: onTurnOff, OFF: undefined}[status];
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box p={12} style={{gap: 12}}>
        <IronStatus state={status} direction={direction} />
        <DeviceButton icon="IconLightningOffOn" {...buttons[status]} onPress={press} />
      </Box>
      <BottomSheetTemplate>
        <SettingsCard>
          <SwitchItem
            title="Безопасный режим"
            subCaption="Устройство отключится, если соединение между приложением и утюгом разорвётся"
            icon="IconLockOnLock"
            value={isSafeMode}
            disabled={status === 'NOT_AVAILABLE'}
            onChange={onChangeSafeMode}
          />
        </SettingsCard>
      </BottomSheetTemplate>
    </PageTemplate>
  );
};

/**
 * The Record type demands an entry for each status. An entry is spread after the icon and before
 * onPress, so it could replace the icon but not the handler.
 */
const buttons: Record<IronPageStatus, DeviceButtonProps> = {
  NOT_AVAILABLE: {title: 'Переподключиться', description: 'Возобновить соединение с устройством'},
  ON: {
    title: 'Выключить',
    description: 'Нажмите, чтобы остановить устройство',
    variant: 'additional',
    isStop: true,
  },
  OFF: {
    title: 'Для включения устройства измените его положение',
    variant: 'quaternary',
    isDisabled: true,
  },
};
