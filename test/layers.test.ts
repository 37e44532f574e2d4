import {spawnSync} from 'node:child_process';
import {copyFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {dirname, join} from 'node:path';

/** What the linter says of a project of just these files. */
const lint = (files: Record<string, string>) => {
  const folder = mkdtempSync(join(tmpdir(), 'layers-'));
  copyFileSync('biome.json', join(folder, 'biome.json'));
  for (const [path, text] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, path)), {recursive: true});
    writeFileSync(join(folder, path), text);
  }
  const {status, stdout, stderr} = spawnSync(join(process.cwd(), 'node_modules/.bin/biome'), ['lint', '.'], {
    cwd: folder,
    encoding: 'utf8',
  });
  rmSync(folder, {recursive: true});
  return {isFine: status === 0, said: stdout + stderr};
};

test.each([
  ['shared knows no page', 'src/shared/lib/a.ts', '@/pages/kettle', 'shared knows no layer above it'],
  [
    'an entity knows no screen',
    'src/entities/oven/a.ts',
    '@/screens/oven',
    'entities knows no layer above it',
  ],
  [
    'a folder is entered by its index',
    'src/pages/oven/a.ts',
    '@/entities/oven/model',
    'Enter a folder by its index',
  ],
  ['the home knows no app', 'home/a.ts', '../src/shared/ble', 'The home shares no code with the app'],
  ['the app knows no home', 'src/shell/a.ts', '../../home/world', 'the home is reached on the wire only'],
])('%s', (_rule, path, from, says) => {
  const {isFine, said} = lint({[path]: `export {it} from '${from}';\n`});
  expect(isFine).toBe(false);
  expect(said).toContain(says);
});

test('imports go in no circle', () => {
  const {isFine, said} = lint({
    'src/shared/lib/a.ts': "import {b} from './b';\n\nexport const a = () => b;\n",
    'src/shared/lib/b.ts': "import {a} from './a';\n\nexport const b = () => a;\n",
  });
  expect(isFine).toBe(false);
  expect(said).toContain('noImportCycles');
});

test('imports down the layers are fine', () => {
  expect(lint({'src/pages/oven/a.ts': "export {Box} from '@/shared/ui/atoms';\n"}).isFine).toBe(true);
});
