/*
 * Lays out preset tiles in a strip that scrolls sideways and reports the id of the pressed one.
 * The row keeps no choice itself: the mark moves when the caller passes a new `activeId`.
 */
import {ScrollView} from 'react-native';
import {strip} from '@/shared/platform/strip';
import {PresetButton, type PresetButtonProps} from '../preset-button';

type PresetRowProps<Id extends string> = Pick<PresetButtonProps, 'isDisabled' | 'secondary'> & {
  /**
   * The ids serve as keys, so they have to differ.
   */
  presets: readonly {id: Id; title: string; caption: string}[];
  /**
   * Null, undefined or an id outside `presets` marks none.
   */
  activeId?: Id | null;
  onSelect: (id: Id) => void;
};

/** Presets beside each other, one of which may be chosen. */
export const PresetRow = <Id extends string>({presets, activeId, onSelect, ...look}: PresetRowProps<Id>) => (
  <ScrollView
    horizontal
    {...strip}
    style={{flexGrow: 0}}
    contentContainerStyle={{gap: 8, paddingHorizontal: 12}}
  >
    {presets.map(({id, title, caption}) => (
      <PresetButton
        key={id}
        {...look}
        title={title}
        caption={caption}
        isActive={id === activeId}
        onPress={() => onSelect(id)}
      />
    ))}
  </ScrollView>
);
