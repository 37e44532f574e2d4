/*
 * Builds the oven's programme area: the cards of the current preset go as children into the shared
 * cooking widget, which also gets the disabled flag and the press handler. Without a preset no
 * cards are passed.
 */
import type {OvenPreset, OvenStatus} from '@/entities/oven';
import {CookingProgram, type CookingProgramProps, ProgramCards} from '@/widgets/cooking-page';

export type OvenProgramProps = Pick<CookingProgramProps, 'disabled' | 'onSelectProgramPress'> & {
  currentProgram?: OvenPreset;
  status: OvenStatus;
  programDuration: {hours: number; minutes: number};
  temperature: number;
  isConvection: boolean;
  isGrill: boolean;
};

export const OvenProgram = ({currentProgram, status, programDuration, ...props}: OvenProgramProps) => {
  const {hours, minutes} = programDuration;
  // Zero hours drop out while minutes stay: {hours: 1, minutes: 30} gives "1 ч 30 мин", {hours: 0,
  // minutes: 5} gives "5 мин".
  const time = `${hours ? `${hours} ч ` : ''}${minutes} мин`;
  // These pairs follow the time on the second set of cards. Under HEATING that is the temperature
  // alone, under every other status both convection and grill.
  const settings: [string, string][] =
    status === 'HEATING'
      ? [['Температура', `${props.temperature}°C`]]
      : [
          ['Конвекция', props.isConvection ? 'Вкл' : 'Выкл'],
          ['Гриль', props.isGrill ? 'Вкл' : 'Выкл'],
        ];
  return (
    <CookingProgram disabled={props.disabled} onSelectProgramPress={props.onSelectProgramPress}>
      {currentProgram && (
        <>
          <ProgramCards cards={[['Режим', currentProgram.name]]} />
          <ProgramCards cards={[['Время', time], ...settings]} />
        </>
      )}
    </CookingProgram>
  );
};
