export type Files = {
  /** What a form takes to send the file at `uri`, under its name and type. */
  toFormPart(file: {uri: string; name: string; type: string}): Promise<Blob>;
};
