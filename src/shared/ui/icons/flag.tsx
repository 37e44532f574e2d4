import {useEffect, useState} from 'react';
import type {Drawing} from './drawing';
import type {flags} from './flags';
import {type IconProps, Picture} from './picture';

type Flags = typeof flags;

let loaded: Flags | undefined;

/** The flag on the screen that the app opens with does not wait for the others. */
const atHand: Partial<Flags> = {
  RUS: {
    viewBox: '0 0 513 342',
    layers: [
      {fill: '#FFF', d: 'M0 0h513v114H0z'},
      {fill: '#0039a6', d: 'M0 114h513v114H0z'},
      {fill: '#d52b1e', d: 'M0 228h513v114H0z'},
    ],
  },
};

/** A flag in its own colours. The table of all flags is large and loads when one of them is drawn. */
export const Flag = ({code, ...props}: IconProps & {code: keyof Flags}) => {
  const [table, setTable] = useState(loaded);
  const flag = atHand[code] ?? table?.[code];
  useEffect(() => {
    // A flag that cannot be had leaves its place empty; the next one drawn tries again.
    if (!flag) load().then(setTable, () => undefined);
  }, [flag]);
  return <Picture drawing={{size: [24, 16], ...(flag ? framed(flag) : {layers: []})}} {...props} />;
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
