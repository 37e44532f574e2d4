const ofIterators = 'map filter take drop flatMap reduce toArray forEach some every find'.split(' ');
const ofSets =
  'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom'.split(' ');

/** What browsers and Node.js have, and the engine of the phone's app has not: there it is undefined. */
const hermesLacks = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'Error.isError',
  'FinalizationRegistry',
  'Map.groupBy',
  'Math.sumPrecise',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'RegExp.escape',
  'String.prototype.isWellFormed',
  'String.prototype.toWellFormed',
  ...ofSets.map(name => `Set.prototype.${name}`),
  ...ofIterators.map(name => `Iterator?.prototype.${name}`), // an older Node.js doesn't know the name itself
  'Iterator',
];

/** A script that makes do without it, to run before the app's. */
export const forgetWhatHermesLacks = hermesLacks.map(name => `delete globalThis.${name};`).join('\n');
