export type Share = {
  /** The phone's share sheet; closing it without a choice is no error. */
  text(message: string, title?: string): Promise<void>;
  copy(text: string): Promise<void>;
};
