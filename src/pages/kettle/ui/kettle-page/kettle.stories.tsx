/*
 * Runs the kettle page in Storybook with local state for temperature, preset, hardness, sound and
 * lock, so that these controls respond. Preset and temperature are linked: choosing a preset sets
 * its temperature, and picking a temperature clears the preset. The other handlers do nothing, and
 * the status comes from the args.
 */
import {useState} from 'react';
import {noop} from '@/shared/lib/handlers';
import {Kettle, type KettleProps} from './kettle';
import {mockKettlePresets} from './sample-presets';

export default {
  title: 'ui/pages/Kettle',
  component: Kettle,
  args: {
    status: 'READY',
    isLoading: false,
    isKettleRecipesAvailable: true,
    isKettleLightAvailable: true,
    isKettleLockingAvailable: true,
    isHeatingWithBoilingAvailable: true,
    isSoundNotificationsAvailable: true,
    isKettleWaterHardnessAvailable: true,
    isKettleWaterHardnessDisabled: false,
  },
  argTypes: {
    status: {control: 'select', options: ['ON', 'OFF', 'NOT_AVAILABLE', 'HEATING', 'READY']},
  },
};

/** Keeps what is chosen. */
export const KettleStory = (args: KettleProps) => {
  const [temperature, setTemperature] = useState(45);
  // Null while no preset is active.
  const [presetId, setPresetId] = useState<string | null>(null);
  const [hardness, setHardness] = useState(0);
  const [hasSound, setHasSound] = useState(false);
  const [isBlocked, setIsBlocked] = useState(false);
  return (
    <Kettle
      {...args}
      currentTemperature={40}
      minSelectedTemperature={35}
      selectedTemperature={temperature}
      presets={mockKettlePresets.filter(({isHidden}) => !isHidden)}
      activePresetId={presetId}
      hasSoundNotifications={hasSound}
      isBlocked={isBlocked}
      isHeatingWithBoiling={false}
      waterHardness={hardness}
      onSelectPreset={id => {
        setPresetId(id);
        // Looks the id up among all sample presets, hidden ones included: 'Кофе' gives 90. An
        // unknown id leaves the temperature as it was.
        setTemperature(mockKettlePresets.find(preset => preset.id === id)?.value ?? temperature);
      }}
      onChangeTemperature={value => {
        // A temperature picked by hand belongs to no preset, even when it equals the value of one.
        setPresetId(null);
        setTemperature(value);
      }}
      onChangeNotifications={setHasSound}
      onChangeBlock={setIsBlocked}
      onChangeWaterHardness={setHardness}
      onChangeHeatingWithBoiling={noop}
      onProgramStart={noop}
      onProgramStop={noop}
      onReconnect={noop}
      onRecipesPress={noop}
      onLightSettingsPress={noop}
    />
  );
};
