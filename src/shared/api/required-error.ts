/** An operation was called without one of its required parameters. Nothing was sent. */
export class RequiredError extends Error {
  override name = 'RequiredError';

  constructor(
    operation: string,
    readonly field: string,
  ) {
    super(`Required parameter ${field} was null or undefined when calling ${operation}.`);
  }
}
