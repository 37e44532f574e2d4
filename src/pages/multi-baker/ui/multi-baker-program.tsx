/*
 * Shows the chosen program as two rows of cards inside a block that leads to the choice of
 * another. Without a known program the cards are left out, but the block remains, so one can still
 * be chosen when it is not disabled.
 */
import type {MultiBakerPreset} from '@/entities/multi-baker';
import {joinTime} from '@/shared/lib/time';
import {CookingProgram, type CookingProgramProps, ProgramCards} from '@/widgets/cooking-page';

export type MultiBakerProgramProps = Pick<CookingProgramProps, 'disabled' | 'onSelectProgramPress'> & {
  currentProgram?: MultiBakerPreset;
  programDuration: {hours: number; minutes: number};
  /**
   * Always shown as on or off once a program is known, even if that program lacks the option.
   */
  isAutoHeating: boolean;
  isPreHeat: boolean;
};

export const MultiBakerProgram = ({currentProgram, programDuration, ...props}: MultiBakerProgramProps) => {
  // A duration of zero gives an empty text on the card and not "0 мин".
  const minutes = joinTime(programDuration);
  return (
    <CookingProgram disabled={props.disabled} onSelectProgramPress={props.onSelectProgramPress}>
      {currentProgram && (
        <>
          <ProgramCards
            cards={[
              ['Режим', currentProgram.name],
              ['Время', minutes ? `${minutes} мин` : ''],
            ]}
          />
          <ProgramCards
            cards={[
              ['Автоподогрев', props.isAutoHeating ? 'Вкл' : 'Выкл'],
              ['Разогрев панелей', props.isPreHeat ? 'Вкл' : 'Выкл'],
            ]}
          />
        </>
      )}
    </CookingProgram>
  );
};
