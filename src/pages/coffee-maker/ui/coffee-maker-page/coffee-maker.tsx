import type {CoffeeMakerStatus} from '@/entities/coffee-maker';
import {BaseCard, Box} from '@/shared/ui/atoms';
import {DeviceButton} from '@/shared/ui/molecules';
import {CookingStatus, type CookingStatusProps} from '@/shared/ui/organisms';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {Actions, type ActionsProps} from '../actions';
import {CoffeeMakerSettings, type CoffeeMakerSettingsProps} from '../coffee-maker-settings';
import {CoffeeMakerSkeleton} from '../coffee-maker-skeleton';

export type CoffeeMakerProps = ActionsProps &
  Omit<CoffeeMakerSettingsProps, 'disabled'> & {
    /** Of a delayed start. */
    delayedHours: number;
    delayedMinutes: number;
    isLoading: boolean;
    isCoffeeMakerRecipesAvailable: boolean;
    onRecipesPress: () => void;
  };

export const CoffeeMaker = (props: CoffeeMakerProps) => {
  const {status, isLoading, isCoffeeMakerRecipesAvailable, onRecipesPress, ...rest} = props;
  if (isLoading) return <CoffeeMakerSkeleton />;
  const hasSheet =
    isCoffeeMakerRecipesAvailable ||
    rest.isAromaAvailable ||
    rest.isSoundNotificationsAvailable ||
    rest.isLockingAvailable;
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <BaseCard m={12} p={12}>
        <CookingStatus
          {...rings[status]}
          delayedHours={rest.delayedHours}
          delayedMinutes={rest.delayedMinutes}
        />
      </BaseCard>
      <Actions status={status} {...rest} />
      {hasSheet && (
        <BottomSheetTemplate>
          <Box style={{gap: 8}}>
            {isCoffeeMakerRecipesAvailable && (
              <Box flexDirection="row">
                <DeviceButton
                  size="large"
                  variant="secondary"
                  icon="IconBookOff"
                  title="Книга рецептов"
                  onPress={onRecipesPress}
                  style={{width: '49%'}}
                />
              </Box>
            )}
            <CoffeeMakerSettings {...rest} disabled={status === 'NOT_AVAILABLE'} />
          </Box>
        </BottomSheetTemplate>
      )}
    </PageTemplate>
  );
};

const rings: Record<CoffeeMakerStatus, CookingStatusProps> = {
  NOT_AVAILABLE: {status: 'disabled', statusText: 'Кофеварка\nне подключена'},
  READY: {status: 'fill', statusText: 'Готова к работе'},
  DELAYED_START: {status: 'loaderTimer', statusText: 'Запустится в'},
  ON: {status: 'loader', loaderText: 'Варим кофе'},
};
