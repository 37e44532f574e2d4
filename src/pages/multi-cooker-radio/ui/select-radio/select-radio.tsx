/*
 * Lists radio stations as rows that work in one of two modes. Normally a row selects its station
 * and the icon button at its end renames it. In save mode the radio marks are gone, the row itself
 * cannot be pressed, and the icon button saves to that station instead.
 */
import {getInsets} from '@/shared/lib/insets';
import {Box, Icon} from '@/shared/ui/atoms';
import {IconButton, Radio, TextItem} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

type Item = {id: number; title: string; description?: string};

export type SelectRadioProps = {
  items: Item[];
  /**
   * Compared with the id of each row, so a station that is listed twice is marked in both places.
   */
  activeId: number;
  /** Each station offers to keep what plays. */
  isSaveMode: boolean;
  /**
   * Greys the radio mark and takes the press from the row; the icon button does not depend on it.
   */
  disabled: boolean;
  onSelect: (id: number) => void;
  onSave: (id: number) => void;
  onEdit: (id: number) => void;
};

/** The stations of a radio. */
export const SelectRadio = ({items, activeId, isSaveMode, disabled, ...actions}: SelectRadioProps) => {
  const {onSelect, onSave, onEdit} = actions;
  const {layer} = useTheme().palette;
  return (
    <Box style={{gap: 8}}>
      {items.map(({id, title, description}, index) => {
        // Left undefined rather than an empty function, so the row has no press handler when there
        // is nothing to select.
        const select = isSaveMode || disabled ? undefined : () => onSelect(id);
        return (
          <TextItem
            // biome-ignore lint/suspicious/noArrayIndexKey: the appliance may tell of a station twice
            key={index}
            title={title}
            subCaption={description}
            onPress={select}
            role="radio"
            aria-checked={id === activeId}
            style={{minHeight: 64, backgroundColor: layer.secondary}}
            startAndronment={
              !isSaveMode && (
                <Radio
                  isSelected={id === activeId}
                  isDisabled={disabled}
                  onPress={select ? undefined : () => onSelect(id)}
                />
              )
            }
            endAndronment={
              <IconButton
                aria-label={`${isSaveMode ? 'Сохранить' : 'Переименовать'}: ${title}`}
                icon={<Icon name={isSaveMode ? 'IconSave' : 'IconPenOff'} size={24} color="disable" />}
                hitSlop={getInsets(12)}
                onPress={() => (isSaveMode ? onSave : onEdit)(id)}
              />
            }
          />
        );
      })}
    </Box>
  );
};
