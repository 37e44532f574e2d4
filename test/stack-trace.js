/** In place of the package by which the preset finds modules: that one loses files in folders with parentheses. */
exports.getSync = () => {
  const {prepareStackTrace} = Error;
  Error.prepareStackTrace = (_, places) => places.map(place => ({fileName: place.getFileName() ?? ''}));
  const {stack} = new Error();
  Error.prepareStackTrace = prepareStackTrace;
  return stack;
};
