import type {ReactNode} from 'react';
import {Box} from '@/shared/ui/atoms';
import {Button, ProgramCard} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

export type CookingProgramProps = {
  title?: string;
  /** The program can't be changed now. */
  disabled: boolean;
  onSelectProgramPress: () => void;
  /** What is set; nothing when no program is chosen. */
  children?: ReactNode;
};

export const CookingProgram = ({
  title = 'Программа',
  disabled,
  onSelectProgramPress,
  children,
}: CookingProgramProps) => (
  <CardWithActions title={title} onTitlePress={disabled ? undefined : onSelectProgramPress}>
    <Box p={12} style={{gap: 8}}>
      {children || (
        <Button textAlign="left" disabled={disabled} onPress={onSelectProgramPress}>
          Выберите программу
        </Button>
      )}
    </Box>
  </CardWithActions>
);

/** Settings of a program in one row, each with its name. */
export const ProgramCards = ({cards}: {cards: [name: string, value: string][]}) => (
  <Box flexDirection="row" flexWrap="wrap" style={{gap: 8}}>
    {cards.map(([name, value]) => (
      <ProgramCard key={name} title={name} subtitle={value} />
    ))}
  </Box>
);
