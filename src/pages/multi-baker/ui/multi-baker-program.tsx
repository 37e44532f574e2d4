import type {MultiBakerPreset} from '@/entities/multi-baker';
import {CookingProgram, type CookingProgramProps, ProgramCards} from '@/widgets/cooking-page';

export type MultiBakerProgramProps = Pick<CookingProgramProps, 'disabled' | 'onSelectProgramPress'> & {
  currentProgram?: MultiBakerPreset;
  programDuration: {hours: number; minutes: number};
  isAutoHeating: boolean;
  isPreHeat: boolean;
};

export const MultiBakerProgram = ({currentProgram, programDuration, ...props}: MultiBakerProgramProps) => (
  <CookingProgram disabled={props.disabled} onSelectProgramPress={props.onSelectProgramPress}>
    {currentProgram && (
      <>
        <ProgramCards
          cards={[
            ['Режим', currentProgram.name],
            ['Время', programDuration.minutes ? `${programDuration.minutes} мин` : ''],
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
