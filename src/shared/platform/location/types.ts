/** The phone's location services, not this app's right to use them. */
export type Location = {
  isOn(): Promise<boolean>;
  onChange(listener: (isOn: boolean) => void): () => void;
};
