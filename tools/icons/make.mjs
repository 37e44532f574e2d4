// Writes the icon tables that come from icon packages. Run it after a change to the lists beside it.
import {spawnSync} from 'node:child_process';
import {readFileSync, writeFileSync} from 'node:fs';
import {flags, regions} from './flags.mjs';
import {lines, solids} from './signs.mjs';

/**
 * Relative, like the node_modules path in read, so the script has to be started from the project's
 * root.
 */
const folder = 'src/shared/ui/icons';

writeFileSync(
  `${folder}/signs.ts`,
  `// Made by tools/icons/make.mjs.

/** Icons of one sign, drawn in lines 2 wide on a grid of 24. Shapes of Lucide (ISC licence). */
export const lines = ${table(lines, lucide)};

/** Filled signs on a grid of 24. Shapes of Material Design Icons (Apache 2.0 licence). */
export const solids = ${table(solids, mdi)};
`,
);

/**
 * The list is text: 'fr:FR de:DE' would become {fr: 'FR', de: 'DE'}.
 */
const codes = Object.fromEntries([...flags.matchAll(/(\w+):(\S+)/g)].map(([, code, name]) => [code, name]));
// Biome leaves this file unformatted, so the replace sets the line breaks itself, before a key
// whose value begins with viewBox. That needs flag to return viewBox first and table to strip the
// quotes from keys.
writeFileSync(
  `${folder}/flags.ts`,
  `// biome-ignore-all format: one flag a line
// Made by tools/icons/make.mjs. Most shapes of country-flag-icons (MIT licence).
import type {Drawing} from './drawing';

export const flags = ${table(codes, flag).replace(/\},(?=\w+:\{viewBox)/g, '},\n')} satisfies Record<string, Drawing & {viewBox: string}>;
`,
);
writeFileSync(
  `${folder}/flag-codes.ts`,
  `// Made by tools/icons/make.mjs.
import type {flags} from './flags';

/** The flags' codes, known before the flags themselves are loaded. */
export const flagCodes = '${Object.keys(codes).join(' ')}'.split(' ') as (keyof typeof flags)[];
`,
);
spawnSync('npx', ['biome', 'check', '--write', folder], {stdio: 'inherit'});

function table(names, drawn) {
  const entries = Object.entries(names).map(([key, name]) => [key, drawn(name)]);
  return JSON.stringify(Object.fromEntries(entries)).replace(/"(\w+)":/g, '$1:');
}

function lucide(name) {
  const file = read(`lucide-react-native/dist/esm/icons/${name}.mjs`);
  const sameAs = file.match(/^export \{ default \} from '\.\/(.+)\.mjs'/);
  // An alias holds no shapes, just the name of the icon to read instead.
  if (sameAs) return lucide(sameAs[1]);
  const shapes = [...file.matchAll(/\[\s*"(\w+)",\s*\{(.*?)\}\s*\]/gs)];
  // A path that begins relative to its start would otherwise go on from the end of the one before.
  return shapes
    .map(([, tag, attributes]) => path(tag, pairs(attributes, /(\w+): "(.*?)"/g)))
    .reduce((before, next) => before + (next.startsWith('m') ? `M0 0${next}` : next));
}

function mdi(name) {
  return read(`@mdi/svg/svg/${name}.svg`).match(/ d="(.*?)"/)[1];
}

function flag(name) {
  const file = regions[name] ? `<svg viewBox="0 0 513 342">${regions[name]}</svg>` : flagFile(name);
  // The text GB marks where the British flag goes. Its svg tags are stripped, since the closing
  // one would pop a group too early below.
  const text = file.replace('>GB<', `>${flagFile('GB').replace(/<\/?svg.*?>/g, '')}<`);
  // Looks inherited from the open groups, innermost last. At the base is black, SVG's default
  // fill.
  const groups = [{fill: '#000'}];
  const layers = [];
  for (const [, end, tag, attributes] of text.matchAll(/<(\/?)(\w+)([^>]*)>/g)) {
    // Any closing tag pops but only g pushes, so shapes have to be self-closing.
    if (end) groups.pop();
    else if (tag === 'svg') continue;
    else {
      // A shape's own attributes win over its group's. Geometry goes to path, the rest stays as
      // the look.
      const {d, cx, cy, r, rx, ry, ...look} = {...groups.at(-1), ...pairs(attributes, /([\w-]+)="(.*?)"/g)};
      if (tag === 'g') groups.push(look);
      else layers.push({...look, d: path(tag, {d, cx, cy, r, rx, ry})});
    }
  }
  return {viewBox: text.match(/viewBox="(.*?)"/)[1], layers};
}

function flagFile(name) {
  return read(`country-flag-icons/string/3x2/${name}.js`).match(/'(.*)'/)[1];
}

function read(file) {
  return readFileSync(`node_modules/${file}`, 'utf8');
}

function pairs(attributes, pattern) {
  // The names turn to camel case: stroke-width becomes strokeWidth.
  const named = [...attributes.matchAll(pattern)].map(([, key, value]) => [
    key.replace(/-./g, ([, letter]) => letter.toUpperCase()),
    value,
  ]);
  return Object.fromEntries(named.filter(([key]) => key !== 'class' && key !== 'key'));
}

/** Any shape as the text of a path. */
function path(tag, {d, points, ...numbers}) {
  if (tag === 'path') return d;
  // With r standing in for rx, and rx for ry, circles and ellipses share one formula.
  const {x1, y1, x2, y2, cx, cy, r, rx = r ?? 0, ry = rx, x = 0, y = 0, width, height} = mapNumbers(numbers);
  if (tag === 'line') return `M${x1} ${y1}L${x2} ${y2}`;
  if (tag === 'circle' || tag === 'ellipse') {
    // Two half turns, as an arc that ends where it starts draws nothing. Centre 12 12 with r 10
    // gives M2 12, then arcs by 20 and by -20.
    return `M${shorten(cx - rx)} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`;
  }
  if (tag === 'rect') {
    const corner = (right, down) => (rx ? `a${rx} ${ry} 0 0 1 ${right * rx} ${down * ry}` : '');
    const [w, h] = [width - 2 * rx, height - 2 * ry];
    // Clockwise from just after the top left corner: 18 by 18 at 3 3 with rx 2 starts at M5 3 and
    // has sides of 14.
    return `M${x + rx} ${y}h${w}${corner(1, 1)}v${h}${corner(-1, 1)}h${-w}${corner(-1, -1)}v${-h}${corner(1, -1)}z`;
  }
  throw new Error(`No path for a ${tag}`);
}

function shorten(number) {
  return Number(number.toFixed(2));
}

function mapNumbers(texts) {
  // Undefined has to go, or Number would make it NaN and the defaults in path would not apply.
  const given = Object.entries(texts).filter(([, value]) => value !== undefined);
  return Object.fromEntries(given.map(([key, value]) => [key, Number(value)]));
}
