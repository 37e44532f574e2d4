/*
 * Checks the settings at both ends: first what the config module makes of a full set, then what
 * the Android build script refuses.
 */
import {spawnSync} from 'node:child_process';
import {readFileSync} from 'node:fs';

test('a phone lacks no address once its build has the settings that it asks for', () => {
  const asked = Object.keys(JSON.parse(readFileSync('tools/phone-settings.json', 'utf8')));
  for (const name of asked) process.env[name] = `https://${name}.example`;
  // Loaded only now, since the module reads the environment once, while it loads; an import at the
  // top would run before the names are set.
  const {cloudAddress, brokerHost, ...values} = require('.');
  const addresses = {
    ...Object.fromEntries(Object.entries(values).filter(([name]) => /^[A-Z_]+$/.test(name))),
    cloud: cloudAddress('prod'),
    broker: `https://${brokerHost('prod')}`,
  };
  // A missing part of a template becomes the text "undefined" instead of failing, so the pattern
  // refuses that word as well as an address without http or https.
  for (const [name, address] of Object.entries(addresses))
    expect(`${name}: ${address}`).toMatch(/: https?:\/\/(?!.*undefined)/);
});

test('a build for a phone is refused a cloud or a policy that the phone would not let it reach', () => {
  const env = {
    ...process.env,
    ANDROID_HOME: '', // so that nothing is built
    EXPO_PUBLIC_CLOUD_URL_PROD: 'http://cloud.example',
    EXPO_PUBLIC_CLOUD_URL_TEST: 'https://test.example',
    EXPO_PUBLIC_PRIVACY_POLICY_URL: 'http://policy.example',
  };
  const {status, stderr} = spawnSync('node', ['tools/android.mjs'], {env, encoding: 'utf8'});
  expect(status).toBe(1);
  expect(stderr).toContain('CLOUD_URL_PROD does not begin with https');
  expect(stderr).toContain('PRIVACY_POLICY_URL does not begin with https');
  // The test cloud begins with https, so the script must not complain of it.
  expect(stderr).not.toContain('CLOUD_URL_TEST');
});
