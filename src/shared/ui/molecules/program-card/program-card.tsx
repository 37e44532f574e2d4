import {BaseCard, Typography} from '../../atoms';

export type ProgramCardProps = {title: string; subtitle: string};

/** One setting of a program; it shares its row equally with its siblings. Three stand in a row of the narrowest phones. */
export const ProgramCard = ({title, subtitle}: ProgramCardProps) => (
  <BaseCard flex={1} py="8px" px="5px" borderRadius={8}>
    <Typography variant="caption1">{title}</Typography>
    <Typography variant="subtitle">{subtitle}</Typography>
  </BaseCard>
);
