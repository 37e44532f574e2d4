import type {ReactNode} from 'react';
import {BaseCard} from '@/shared/ui/atoms';
import {DeviceButton, type DeviceButtonProps, DeviceButtonRow} from '@/shared/ui/molecules';
import {CookingStatus, type CookingStatusProps} from '@/shared/ui/organisms/cooking-status';
import {PageTemplate} from '@/shared/ui/templates';
import {CookingSkeleton, type CookingSkeletonProps} from './cooking-skeleton';

export type CookingPageProps = ActionsProps & {
  isLoading: boolean;
  skeleton?: CookingSkeletonProps;
  ring: CookingStatusProps;
  /** The card of the program; it goes with the connection. */
  children?: ReactNode;
  sheet?: ReactNode;
  onReconnect: () => void;
};

type ActionsProps = {
  /** In "READY" a program can be started, in "NOT_AVAILABLE" only the connection renewed. */
  status: string;
  /** A start is under way: it can't be put off any more. */
  isStarting?: boolean;
  /** Without a program there is nothing to start. What is at work can be stopped, whoever has started it. */
  hasProgram: boolean;
  /** The program can start later. */
  canBeDelayed: boolean;
  /** What the second button is instead of the delayed start, or says otherwise. */
  timer?: Partial<DeviceButtonProps>;
  onProgramStart: () => void;
  onProgramStop: () => void;
  onTimerPress: () => void;
};

export const CookingPage = ({
  isLoading,
  skeleton,
  ring,
  children,
  sheet,
  onReconnect,
  ...actions
}: CookingPageProps) => {
  if (isLoading) return <CookingSkeleton {...skeleton} />;
  const isReachable = actions.status !== 'NOT_AVAILABLE';
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <BaseCard m={12} p={12} style={{gap: 8}}>
        <CookingStatus {...ring} />
        {isReachable && children}
      </BaseCard>
      {isReachable ? (
        <Actions {...actions} />
      ) : (
        <DeviceButton
          icon="IconLightningOffOn"
          title="Переподключиться"
          description="Возобновить соединение с устройством"
          onPress={onReconnect}
          sx={{mx: 12, mb: 12}}
        />
      )}
      {sheet}
    </PageTemplate>
  );
};

const Actions = ({status, isStarting, hasProgram, canBeDelayed, timer, ...actions}: ActionsProps) => {
  const isReady = status === 'READY';
  return (
    <DeviceButtonRow
      sx={{mx: 12, mb: 12}}
      buttons={[
        {
          icon: 'IconLightningOffOn',
          variant: isReady ? 'primary' : 'additional',
          title: isReady ? 'Включить' : 'Выключить',
          description: `Нажмите, чтобы ${isReady ? 'запустить' : 'остановить'} программу`,
          isDisabled: isReady && !hasProgram,
          isStop: !isReady,
          onPress: isReady ? actions.onProgramStart : actions.onProgramStop,
        },
        {
          icon: 'IconTimespendForth',
          variant: 'tertiary',
          title: 'Отсрочка старта',
          description: 'Отложенный запуск по времени',
          isDisabled: !isReady || isStarting || !hasProgram || !canBeDelayed,
          onPress: actions.onTimerPress,
          ...timer,
        },
      ]}
    />
  );
};
