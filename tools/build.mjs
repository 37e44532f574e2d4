// Builds the app for the browser into `dist`; with "stories", the stories of its components into `dist-stories`.
// Apart, since a build that held both would load at start whatever the two share. What is built already, from the same
// sources and settings, stays as it is.
import {spawnSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

const isStories = process.argv[2] === 'stories';
const folder = isStories ? 'dist-stories' : 'dist';
const env = {
  EXPO_PUBLIC_APP_VARIANT: 'INTERNAL',
  ...process.env,
  EXPO_PUBLIC_STORIES: isStories ? 'only' : 'none',
};

const mark = join(folder, '.built-from');
const sources = sourcesNow();

if (!existsSync(mark) || readFileSync(mark, 'utf8') !== sources) {
  rmSync(mark, {force: true});
  run(`npx --no-install expo export --platform web --output-dir ${folder}`);
  if (!isStories) run('npx --no-install tsx tools/api-description.ts');
  writeFileSync(mark, sources);
}

function run(command) {
  const {status} = spawnSync(command, {shell: true, stdio: 'inherit', env});
  if (status !== 0) process.exit(status ?? 1);
}

/** One short text for all that a build is made of. */
function sourcesNow() {
  const settings = Object.entries(env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify(settings.sort()));
  const places = ['src', 'packages', 'public', 'tools', ...readdirSync('.').filter(isFile)];
  const files = places.flatMap(place =>
    isFile(place) ? place : readdirSync(place, {recursive: true}).map(path => join(place, path)),
  );
  for (const path of files.filter(isFile)) hash.update(`\n${path}\n`).update(readFileSync(path));
  return hash.digest('hex');
}

function isFile(path) {
  return statSync(path).isFile();
}
