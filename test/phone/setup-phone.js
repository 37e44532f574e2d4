const {exec} = require('node:child_process');
const {promisify} = require('node:util');

/** Once, before the workers start. Journeys go through the built app: one that is older than its sources would tell nothing. */
module.exports = () => promisify(exec)('node tools/build.mjs phone');
