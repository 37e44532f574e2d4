import {Box, type BoxProps, useWordRoom} from '../../atoms';
import {PADDING, StatCard, type StatCardProps} from './stat-card';

type Props = BoxProps & {
  /** With other captions each. One of a larger share is as many times as wide. */
  cards: (StatCardProps & {share?: number})[];
  gap: number;
};

/** Figures that share a row; with large letters they take more than one. */
export const StatRow = ({cards, gap, ...box}: Props) => {
  const roomOf = useWordRoom();
  return (
    <Box flexDirection="row" flexWrap="wrap" {...box} style={{gap}}>
      {cards.map(({share = 1, ...card}) => (
        <Box
          key={card.caption}
          flex={share}
          style={{minWidth: roomOf(card.caption, 'caption1') + 2 * PADDING}}
        >
          <StatCard color="secondary" {...card} />
        </Box>
      ))}
    </Box>
  );
};
