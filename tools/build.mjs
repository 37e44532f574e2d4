// Builds the app for the browser into `dist`; with "stories", the stories of its components into `dist-stories`.
// Apart, since a build that held both would load at start whatever the two share.
import {spawnSync} from 'node:child_process';

const isStories = process.argv[2] === 'stories';
const folder = isStories ? 'dist-stories' : 'dist';
const env = {...process.env, EXPO_PUBLIC_STORIES: isStories ? 'only' : 'none'};
const build = spawnSync(`npx --no-install expo export --platform web --output-dir ${folder}`, {
  shell: true,
  stdio: 'inherit',
  env,
});
process.exit(build.status ?? 1);
