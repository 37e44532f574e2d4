/*
 * Builds the lower part of the kettle page from availability flags: buttons for recipes and light,
 * settings switches and water hardness. The flags decide what exists, while status and isStarting
 * decide what can be used. The rules differ by part: the light button needs a reachable kettle,
 * the boiling switch needs READY with no start under way, and hardness is open off the base as
 * well. The recipes button is not tied to the status.
 */
import type {KettleStatus} from '@/entities/kettle';
import {Box} from '@/shared/ui/atoms';
import {DeviceButtonRow} from '@/shared/ui/molecules';
import {BottomSheetTemplate, PageEnd} from '@/shared/ui/templates';
import {KettleSettings, type KettleSettingsProps} from './kettle-settings';
import {KettleWaterHardness, type KettleWaterHardnessProps} from './kettle-water-hardness';

/**
 * Both disabled props are left out because the sheet works them out itself, by a different rule
 * for each.
 */
export type KettleSheetProps = Omit<KettleSettingsProps, 'disabled'> &
  Omit<KettleWaterHardnessProps, 'disabled'> & {
    status: KettleStatus;
    /** Whether it boils first is settled then. */
    isStarting?: boolean;
    isKettleRecipesAvailable: boolean;
    isKettleLightAvailable: boolean;
    isKettleWaterHardnessAvailable: boolean;
    /** While the water is not going to boil. */
    isKettleWaterHardnessDisabled: boolean;
    onRecipesPress: () => void;
    onLightSettingsPress: () => void;
  };

/** What the kettle offers beside heating; no sheet for one that offers nothing. */
export const KettleSheet = (props: KettleSheetProps) => {
  const {status, isKettleRecipesAvailable, isKettleLightAvailable, isKettleWaterHardnessAvailable} = props;
  // One of the two is enough for the row; the other then stands in the list as false.
  const hasButtons = isKettleRecipesAvailable || isKettleLightAvailable;
  const hasSettings =
    props.isKettleLockingAvailable ||
    props.isHeatingWithBoilingAvailable ||
    props.isSoundNotificationsAvailable;
  // Hardness is checked as well, so a kettle with nothing but that setting still gets a sheet.
  if (!hasButtons && !hasSettings && !isKettleWaterHardnessAvailable) return <PageEnd />;
  // Used for hardness alone. With NOT_BASE the slider can be moved while the boiling switch stays
  // disabled.
  const isIdle = status === 'READY' || status === 'NOT_BASE';
  return (
    <BottomSheetTemplate>
      <Box style={{gap: 8}}>
        {hasButtons && (
          <DeviceButtonRow
            buttons={[
              isKettleRecipesAvailable && {
                title: 'Книга\nрецептов',
                icon: 'IconBookOff',
                variant: 'secondary',
                onPress: props.onRecipesPress,
              },
              isKettleLightAvailable && {
                title: 'Настройка\nподсветки',
                icon: 'IconLightOff',
                variant: 'secondary',
                isDisabled: status === 'NOT_AVAILABLE',
                onPress: props.onLightSettingsPress,
              },
            ]}
          />
        )}
        <KettleSettings {...props} disabled={status !== 'READY' || props.isStarting === true} />
        {isKettleWaterHardnessAvailable && (
          <KettleWaterHardness {...props} disabled={!isIdle || props.isKettleWaterHardnessDisabled} />
        )}
      </Box>
    </BottomSheetTemplate>
  );
};
