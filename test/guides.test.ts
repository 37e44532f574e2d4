/*
 * Reads the sources as text and checks that names in the code examples of each `index.ts` occur
 * somewhere in real code.
 */
import {readdirSync, readFileSync} from 'node:fs';

const COMMENT = /\/\*\*[\s\S]*?\*\/|\/\/.*/g;

const namesIn = (code: string) => code.replace(/'[^']*'|\/\/.*/g, '').match(/[a-z_$][\w$]*/gi) ?? [];

/** Code in a guide is set further to the right than its text. */
const quotedIn = (text: string) => (text.match(/^ \* {5,}.*/gm) ?? []).flatMap(namesIn);

test('the guide of a folder quotes what exists: whoever renames something takes it along', () => {
  const paths = readdirSync('src', {recursive: true, encoding: 'utf8'}).filter(path => /\.tsx?$/.test(path));
  const files = paths.map(path => ({path, text: readFileSync(`src/${path}`, 'utf8')}));
  // Comments are cut out first, or a guide would vouch for its own names.
  const known = new Set(files.flatMap(({text}) => namesIn(text.replace(COMMENT, ''))));

  const guides = files.filter(({path}) => path.endsWith('index.ts'));
  const quoted = guides.flatMap(({path, text}) => quotedIn(text).map(name => ({path, name})));
  // Without any quotes the next check would pass for nothing.
  expect(quoted).not.toEqual([]);
  expect(quoted.filter(({name}) => !known.has(name))).toEqual([]);
});
