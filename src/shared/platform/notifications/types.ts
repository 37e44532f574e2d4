export type Notifications = {
  token(): Promise<string>;
  deleteToken(): Promise<void>;

  /** Whether the messaging service may deliver to this phone. */
  isAuthorized(): Promise<boolean>;
  /** The same, once the user has been asked. Only iOS asks here; Android has a permission for it. */
  authorize(): Promise<boolean>;

  /** The ids of the local notifications that are still to come. */
  scheduled(): Promise<string[]>;
  cancel(id: string): Promise<void>;
  setBadge(count: number): Promise<void>;
};
