import {Box} from '@/shared/ui/atoms';
import {StatCard} from '@/shared/ui/molecules';

/** Captions and their values side by side. */
export const Tiles = ({tiles}: {tiles: [caption: string, value: string][]}) => (
  <Box flexDirection="row" mx={12} mt={12} style={{gap: 8}}>
    {tiles.map(([caption, value]) => (
      <Box key={caption} flex={1}>
        <StatCard color="secondary" caption={caption} value={value} />
      </Box>
    ))}
  </Box>
);
