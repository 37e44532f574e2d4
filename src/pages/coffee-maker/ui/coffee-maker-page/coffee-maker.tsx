import type {CoffeeMakerStatus} from '@/entities/coffee-maker';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton} from '@/shared/ui/molecules';
import type {CookingStatusProps} from '@/shared/ui/organisms/cooking-status';
import {BottomSheetTemplate, PageEnd} from '@/shared/ui/templates';
import {CookingPage, type CookingPageProps} from '@/widgets/cooking-page';
import {CoffeeMakerSettings, type CoffeeMakerSettingsProps} from '../coffee-maker-settings';

export type CoffeeMakerProps = Pick<
  CookingPageProps,
  'onProgramStart' | 'onProgramStop' | 'onTimerPress' | 'onReconnect'
> &
  Omit<CoffeeMakerSettingsProps, 'disabled'> & {
    status: CoffeeMakerStatus;
    /** Of a delayed start. */
    delayedHours: number;
    delayedMinutes: number;
    isLoading: boolean;
    isCoffeeMakerRecipesAvailable: boolean;
    onRecipesPress: () => void;
  };

export const CoffeeMaker = (props: CoffeeMakerProps) => {
  const {status, isLoading, isCoffeeMakerRecipesAvailable, onRecipesPress, ...rest} = props;
  const hasSheet =
    isCoffeeMakerRecipesAvailable ||
    rest.isAromaAvailable ||
    rest.isSoundNotificationsAvailable ||
    rest.isLockingAvailable;
  const {delayedHours, delayedMinutes} = rest;
  const sheet = (
    <BottomSheetTemplate>
      <Box style={{gap: 8}}>
        {isCoffeeMakerRecipesAvailable && (
          <DeviceButton
            size="large"
            variant="secondary"
            icon="IconBookOff"
            title="Книга рецептов"
            onPress={onRecipesPress}
            style={{minWidth: '49%', alignSelf: 'flex-start'}}
          />
        )}
        <CoffeeMakerSettings {...rest} disabled={status === 'NOT_AVAILABLE'} />
      </Box>
    </BottomSheetTemplate>
  );
  return (
    <CookingPage
      {...rest}
      status={status}
      isLoading={isLoading}
      skeleton={{card: [248], sheet: [56, 186]}}
      hasProgram
      canBeDelayed
      ring={{...rings[status], delayedHours, delayedMinutes}}
      sheet={hasSheet ? sheet : <PageEnd />}
    />
  );
};

const rings: Record<CoffeeMakerStatus, CookingStatusProps> = {
  NOT_AVAILABLE: {status: 'disabled', statusText: 'Кофеварка\nне подключена'},
  READY: {status: 'fill', statusText: 'Готова к работе'},
  DELAYED_START: {status: 'loaderTimer', statusText: 'Запустится в'},
  ON: {status: 'loader', loaderText: 'Варим кофе'},
};
