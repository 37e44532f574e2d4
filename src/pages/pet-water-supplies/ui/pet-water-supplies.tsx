/*
 * Puts the fountain's page together and turns its controls into calls of the parent's callbacks.
 * The device's values come in as props and are not copied; the one state kept here is whether the
 * explanation of the modes is open. A press on a tile of the smart panel opens it, and it is
 * rendered after the page so that it lies on top.
 */
import {useState} from 'react';
import type {WaterMode} from '@/entities/pet-supplies';
import {BaseCard, Box} from '@/shared/ui/atoms';
import {ApplianceSkeleton, PageBody, PageTemplate} from '@/shared/ui/templates';
import {SwitchItem} from '@/widgets/settings-card';
import {CounterItem} from './counter-item';
import {PetWaterSuppliesPanel} from './pet-water-supplies-panel';
import {PetWaterSuppliesSmartModePanel} from './pet-water-supplies-smart-mode-panel';
import {
  PetWaterSuppliesStatusPanel,
  type PetWaterSuppliesStatusPanelProps,
} from './pet-water-supplies-status-panel';
import {WaterVolume} from './water-volume';

type PetWaterSuppliesProps = PetWaterSuppliesStatusPanelProps & {
  isLoading: boolean;
  isDisabled?: boolean;
  /**
   * Here `work_mode` only decides whether the slider is shown; the position of the slider comes
   * from `workMode`.
   */
  dpMap: {work_mode?: string};
  /**
   * Anything but `intermittent`, undefined included, puts the slider at `continuous`. The smart
   * panel gets the value as it is and may highlight nothing.
   */
  workMode?: string;
  filterReset: boolean;
  pumpReset: boolean;
  ledSwitch: boolean;
  /**
   * Besides its own switch it brings up the panel with the hours and locks the mode slider, even
   * when `isDisabled` is false.
   */
  smartMode: boolean;
  onChangeWorkModeSet: (mode: WaterMode) => void;
  /**
   * Gets the opposite of the `smartMode` prop, not the value that the switch reports, so the
   * outcome rests on the last rendered state. The light's callback works the same way.
   */
  onChangeSmartModeSet: (isOn: boolean) => void;
  onChangeLedSwitchSet: (isOn: boolean) => void;
  /**
   * A reset sends the opposite of the present `filterReset`: false sends true, and true sends
   * false. `CounterItem` asks first, so the call comes only once the user has confirmed. The
   * pump's reset follows the same path.
   */
  onChangeFilterResetSet: (value: boolean) => void;
  onChangePumpResetSet: (value: boolean) => void;
};

/** A fountain: its water, how it flows, and how long until it wants care. */
export const PetWaterSupplies = ({isLoading, ...props}: PetWaterSuppliesProps) => {
  const [isPanelOpen, setPanelOpen] = useState(false);
  const {isDisabled, workMode, smartMode} = props;
  // The state hook stands above this return because React needs the same hooks in the same order
  // at each render.
  if (isLoading) return <ApplianceSkeleton />;
  return (
    <Box flex={1}>
      <PageTemplate isScrollable backgroundVariant="additional">
        <PageBody style={{gap: 8}}>
          <PetWaterSuppliesStatusPanel {...props} />
          {smartMode && (
            <PetWaterSuppliesSmartModePanel workMode={workMode} onPress={() => setPanelOpen(true)} />
          )}
          {props.dpMap.work_mode && (
            <WaterVolume
              mode={workMode === 'intermittent' ? 'intermittent' : 'continuous'}
              isDisabled={smartMode || isDisabled}
              onChange={props.onChangeWorkModeSet}
            />
          )}
          <BaseCard>
            <SwitchItem
              title="SMART-режим"
              subCaption="Подача воды по расписанию"
              icon="IconSmartMode"
              value={smartMode}
              disabled={isDisabled}
              onChange={() => props.onChangeSmartModeSet(!smartMode)}
            />
            <SwitchItem
              title="Подсветка"
              icon="IconLightOff"
              value={props.ledSwitch}
              disabled={isDisabled}
              onChange={() => props.onChangeLedSwitchSet(!props.ledSwitch)}
            />
            <CounterItem
              days={props.filterDays}
              purpose="до замены фильтра"
              question="Подтвердите сброс времени замены фильтра?"
              onReset={() => props.onChangeFilterResetSet(!props.filterReset)}
            />
            <CounterItem
              days={props.pumpTime}
              purpose="до очистки устройства"
              question="Подтвердите сброс времени очистки устройства?"
              onReset={() => props.onChangePumpResetSet(!props.pumpReset)}
            />
          </BaseCard>
        </PageBody>
      </PageTemplate>
      {isPanelOpen && <PetWaterSuppliesPanel onClose={() => setPanelOpen(false)} />}
    </Box>
  );
};
