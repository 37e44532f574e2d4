// The app with fast refresh: the bundler serves the page, the home everything else.
import {spawn, spawnSync} from 'node:child_process';
import {once} from 'node:events';
import {createServer} from 'node:net';

const port = process.env.PORT ?? '8090';
const bundlerPort = Number(port) + 1;
const env = {
  EXPO_PUBLIC_APP_VARIANT: 'INTERNAL',
  ...process.env,
  PORT: port,
  EXPO_PUBLIC_HOME_URL: `http://localhost:${port}`,
  BUNDLER_URL: `http://localhost:${bundlerPort}`,
};

// The home says so, too, but what watches it would wait for an edit.
const probe = createServer().listen(port, '127.0.0.1');
await once(probe, 'listening').catch(() => {
  console.error(`Port ${port} is taken: set PORT to another one.`);
  process.exit(1);
});
probe.close();

spawnSync('tsx tools/api-description.ts', {shell: true, stdio: 'inherit'});

// Without a shell, which would end alone and leave behind what it has started.
const run = (...command) => spawn(process.execPath, command, {stdio: 'inherit', env});
const parts = [
  run('node_modules/tsx/dist/cli.mjs', 'watch', 'home/main.ts'),
  run('node_modules/expo/bin/cli', 'start', '--web', '--port', String(bundlerPort)),
];
const end = () => {
  for (const part of parts) part.kill();
};

for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);
for (const part of parts) {
  part.on('exit', code => {
    process.exitCode ??= code ?? 1; // of the first that ends
    end();
  });
}
