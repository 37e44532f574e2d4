import {StatRow} from '@/shared/ui/molecules';

/** Captions and their values side by side. */
export const Tiles = ({tiles}: {tiles: [caption: string, value: string][]}) => (
  <StatRow mx={12} mt={12} gap={8} cards={tiles.map(([caption, value]) => ({caption, value}))} />
);
