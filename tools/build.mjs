// Builds the app for the browser into `dist`; with "stories", the stories of its components into `dist-stories`: apart,
// since a build that held both would load at start whatever the two share. With "phone", the bundle of an Android phone into
// `build/phone`, for the journeys on one. What is built already, from the same sources and settings, stays as it is.
import {spawnSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

const builds = {
  app: {
    folder: 'dist',
    env: {EXPO_PUBLIC_APP_VARIANT: 'INTERNAL', ...process.env, EXPO_PUBLIC_STORIES: 'none'},
    commands: [exportOf('web', 'dist'), 'npx --no-install tsx tools/api-description.ts'],
  },
  stories: {
    folder: 'dist-stories',
    env: {EXPO_PUBLIC_APP_VARIANT: 'INTERNAL', ...process.env, EXPO_PUBLIC_STORIES: 'only'},
    commands: [exportOf('web', 'dist-stories')],
  },
  phone: {
    folder: 'build/phone',
    env: {...process.env, EXPO_PUBLIC_CLOUD_URL_PROD: 'https://cloud.example'},
    commands: [
      `${exportOf('android', 'build/phone')} --no-minify --no-bytecode`,
      // A release holds what the phone's own engine makes of it: that must be able to read it.
      () => `${hermes()} -w -O0 -emit-binary -out build/phone/app.hbc ${scriptsIn('build/phone')}`,
    ],
  },
};

const {folder, env, commands} = builds[process.argv[2] ?? 'app'];
const mark = join(folder, '.built-from');
const sources = sourcesNow();

if (!existsSync(mark) || readFileSync(mark, 'utf8') !== sources) {
  rmSync(mark, {force: true});
  for (const command of commands) run(typeof command === 'string' ? command : command());
  writeFileSync(mark, sources);
}

function exportOf(platform, to) {
  return `npx --no-install expo export --platform ${platform} --output-dir ${to}`;
}

function hermes() {
  const system = {darwin: 'osx', win32: 'win64'}[process.platform] ?? 'linux64';
  return join('node_modules/hermes-compiler/hermesc', `${system}-bin`, 'hermesc');
}

/** The shell of Windows finds no files by a pattern. */
function scriptsIn(folder) {
  const scripts = join(folder, '_expo/static/js/android');
  const names = readdirSync(scripts).filter(name => name.endsWith('.js'));
  return names.map(name => join(scripts, name)).join(' ');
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
