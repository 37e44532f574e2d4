/** One attached file; its `uri` tells it from the others. */
export type AttachedFile = {uri: string; name: string /** Bytes. */; size: number; mime: string};

/** The files with the picked ones after them: the first `maxFiles`, and of those each only once. */
export const attach = (files: AttachedFile[], picked: AttachedFile[], maxFiles: number) =>
  [...files, ...picked]
    .slice(0, maxFiles)
    .filter(({uri}, index, all) => all.findIndex(file => file.uri === uri) === index);
