// Runs commands side by side and ends in one verdict. What a step prints is shown only when it fails.
import {spawn} from 'node:child_process';

/** `steps`: name → command, or commands that follow each other. Ends the process with 1 when one fails. */
export const runSteps = async steps => {
  const results = await Promise.all(Object.entries(steps).map(runStep));
  const passed = results.filter(Boolean).length;
  console.log(`\n${passed} passed, ${results.length - passed} failed`);
  if (passed < results.length) process.exit(1);
};

async function runStep([name, commands]) {
  const started = Date.now();
  const seconds = () => Math.round((Date.now() - started) / 1000);
  for (const command of [commands].flat()) {
    const {code, output} = await run(command);
    if (code === 0) continue;
    console.log(`\n✗ ${name} (${seconds()} s): ${command}\n${output}`);
    return false;
  }
  console.log(`✓ ${name} (${seconds()} s)`);
  return true;
}

function run(command) {
  return new Promise(done => {
    const child = spawn(command, {shell: true, env: {...process.env, FORCE_COLOR: '0'}});
    let output = '';
    child.stdout.on('data', text => (output += text));
    child.stderr.on('data', text => (output += text));
    child.on('close', code => done({code, output}));
  });
}
