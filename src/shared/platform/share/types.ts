export type Share = {
  /**
   * Opens the phone's share sheet; closing it without a choice is no error. A browser that has none copies the text, which
   * nobody would notice unless told.
   */
  text(message: string, title?: string): Promise<'offered' | 'copied'>;
  copy(text: string): Promise<void>;
};
