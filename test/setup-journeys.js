const {exec} = require('node:child_process');
const {promisify} = require('node:util');
const unpackBrowser = require('./unpack-browser.cjs');

/** Once, before the workers start. Journeys open the built app: one that is older than its sources would tell nothing. */
module.exports = async () => {
  const builds = ['node tools/build.mjs', 'node tools/build.mjs stories'];
  await Promise.all([unpackBrowser(), ...builds.map(build => promisify(exec)(build))]);
};
