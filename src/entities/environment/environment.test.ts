// Starts the environment store over a kept choice of "test", which holds only while the config has
// an address for it.
test.each([
  ['is kept by a build that knows its address', 'https://test.example', 'test'],
  ['gives way to prod in a build that does not', undefined, 'prod'],
])('the chosen deployment %s', (_what, address, environment) => {
  jest.resetModules();
  require('@/shared/config').config.cloud.test = address;
  require('@/shared/platform/key-value').keyValue.set('environment', '{"environment":"test"}');
  expect(require('.').$environmentStore.getState()).toEqual({environment});
});
