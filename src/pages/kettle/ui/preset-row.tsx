/*
 * Lays out presets as buttons in a row that scrolls sideways. A press hands the preset's id to the
 * caller, who keeps the choice and gives it back as activeId.
 */
import {ScrollView} from 'react-native';
import {PresetButton} from '@/shared/ui/molecules';

export type Preset = {id: string; name: string; value: number; unit: string};

type Props = {
  presets: Preset[];
  /**
   * With null or undefined no button is active.
   */
  activeId?: string | null;
  isDisabled: boolean;
  onSelect: (id: string) => void;
};

export const PresetRow = ({presets, activeId, isDisabled, onSelect}: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{flexGrow: 0}}
    contentContainerStyle={{gap: 8, padding: 12}}
  >
    {presets.map(({id, name, value, unit}) => (
      <PresetButton
        key={id}
        title={name}
        caption={`${value} ${unit}`}
        isActive={id === activeId}
        isDisabled={isDisabled}
        onPress={() => onSelect(id)}
      />
    ))}
  </ScrollView>
);
