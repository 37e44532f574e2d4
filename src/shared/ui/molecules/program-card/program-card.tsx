import {BaseCard, Typography, useWordRoom} from '../../atoms';

type ProgramCardProps = {title: string; subtitle: string};

/** One setting of a program; it shares its row equally with its siblings. Three stand in a row of the narrowest phones. */
export const ProgramCard = ({title, subtitle}: ProgramCardProps) => {
  const roomOf = useWordRoom();
  const minWidth = Math.max(roomOf(title, 'caption1') + PADDING, roomOf(subtitle, 'subtitle') + 2 * PADDING);
  return (
    <BaseCard flex={1} py="8px" px={`${PADDING}px`} borderRadius={8} style={{minWidth}}>
      <Typography variant="caption1">{title}</Typography>
      <Typography variant="subtitle">{subtitle}</Typography>
    </BaseCard>
  );
};

const PADDING = 5;
