import {useEffect, useState} from 'react';
import type {Drawing} from './drawing';
import type {flags} from './flags';
import {type IconProps, Picture} from './picture';

type Flags = typeof flags;

let loaded: Flags | undefined;

/** A flag in its own colours. The table of all flags is large and loads when the first one is drawn. */
export const Flag = ({code, ...props}: IconProps & {code: keyof Flags}) => {
  const [table, setTable] = useState(loaded);
  useEffect(() => {
    // A flag that cannot be had leaves its place empty; the next one drawn tries again.
    if (!table) load().then(setTable, () => undefined);
  }, [table]);
  return <Picture drawing={{size: [24, 16], ...(table ? framed(table[code]) : {layers: []})}} {...props} />;
};

async function load() {
  loaded ??= (await import('./flags')).flags;
  return loaded;
}

/** A hairline tells a white flag from a white page. */
function framed({viewBox, layers}: {viewBox: string; layers: Drawing['layers']}): Drawing {
  const [x = 0, y = 0, width = 0, height = 0] = viewBox.split(' ').map(Number);
  const line = width / 36;
  const frame = {
    x: x + line / 2,
    y: y + line / 2,
    width: width - line,
    height: height - line,
    strokeWidth: line,
  };
  return {viewBox, layers: [...layers, {...frame, stroke: '#808080', strokeOpacity: 0.3}]};
}
