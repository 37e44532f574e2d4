// The app with fast refresh: the bundler serves the page, the home everything else.
import {spawn, spawnSync} from 'node:child_process';

const port = process.env.PORT ?? '8090';
const bundlerPort = Number(port) + 1;
const env = {
  EXPO_PUBLIC_APP_VARIANT: 'INTERNAL',
  ...process.env,
  PORT: port,
  EXPO_PUBLIC_HOME_URL: `http://localhost:${port}`,
  BUNDLER_URL: `http://localhost:${bundlerPort}`,
};
const run = command => spawn(command, {shell: true, stdio: 'inherit', env});

spawnSync('tsx tools/api-description.ts', {shell: true, stdio: 'inherit'});
const parts = [run('tsx watch home/main.ts'), run(`expo start --web --port ${bundlerPort}`)];
for (const part of parts) {
  part.on('exit', code => {
    for (const other of parts) other.kill();
    process.exitCode = code ?? 0;
  });
}
