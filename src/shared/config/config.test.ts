import {readFileSync} from 'node:fs';

test('a phone lacks no address once its build has the settings that it asks for', () => {
  const asked = Object.keys(JSON.parse(readFileSync('tools/phone-settings.json', 'utf8')));
  for (const name of asked) process.env[name] = `https://${name}.example`;
  const {cloudAddress, brokerHost, ...values} = require('.');
  const addresses = {
    ...Object.fromEntries(Object.entries(values).filter(([name]) => /^[A-Z_]+$/.test(name))),
    cloud: cloudAddress('prod'),
    broker: `https://${brokerHost('prod')}`,
  };
  for (const [name, address] of Object.entries(addresses))
    expect(`${name}: ${address}`).toMatch(/: https?:\/\/(?!.*undefined)/);
});
