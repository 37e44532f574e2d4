// Builds the app for the browser into `dist`; with "stories", the stories of its components into `dist-stories`.
// Apart, since a build that held both would load at start whatever the two share.
import {spawnSync} from 'node:child_process';

const isStories = process.argv[2] === 'stories';
const folder = isStories ? 'dist-stories' : 'dist';
const env = {
  EXPO_PUBLIC_APP_VARIANT: 'INTERNAL',
  ...process.env,
  EXPO_PUBLIC_STORIES: isStories ? 'only' : 'none',
};
const build = spawnSync(`npx --no-install expo export --platform web --output-dir ${folder}`, {
  shell: true,
  stdio: 'inherit',
  env,
});
if (build.status !== 0) process.exit(build.status ?? 1);
if (!isStories) spawnSync('npx --no-install tsx tools/api-description.ts', {shell: true, stdio: 'inherit'});
