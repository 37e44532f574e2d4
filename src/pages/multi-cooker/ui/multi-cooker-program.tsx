/*
 * Shows the chosen program as two cards, its name and its duration. While the status is 'HEATING'
 * the second card gives the temperature instead of the time.
 */
import type {MultiCookerPreset, MultiCookerStatus} from '@/entities/multi-cooker';
import {getTimeItem} from '@/shared/lib/picker-lists';
import {CookingProgram, ProgramCards} from '@/widgets/cooking-page';

type Props = {
  /**
   * Without it the cards are left out, but the title and the way to select a program remain.
   */
  currentProgram?: MultiCookerPreset;
  status: MultiCookerStatus;
  programDuration: {hours: number; minutes: number};
  temperature: number;
  disabled: boolean;
  onSelectProgramPress: () => void;
};

export const MultiCookerProgram = ({
  currentProgram,
  status,
  programDuration: {hours, minutes},
  temperature,
  ...card
}: Props) => (
  <CookingProgram {...card} title={status === 'ON' ? 'Настройка программы' : 'Программа'}>
    {currentProgram && (
      <ProgramCards
        cards={[
          ['Режим', currentProgram.name],
          status === 'HEATING'
            ? ['Температура', `${temperature}°C`]
            : ['Время', getTimeItem(hours, minutes).label],
        ]}
      />
    )}
  </CookingProgram>
);
