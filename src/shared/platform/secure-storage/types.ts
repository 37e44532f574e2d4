/** One secret a service, with the name of its account. Readable on iOS while the phone is locked. */
export type SecureStorage = {
  /** An empty secret is none. Rejects when it could not be kept; a browser then keeps it for this run. */
  set(service: string, account: string, secret: string): Promise<void>;
  /** What can't be read, at a second try either, counts as none. */
  get(service: string): Promise<string | null>;
  /** Deleting what is not there is no error. */
  remove(service: string): Promise<void>;
};
