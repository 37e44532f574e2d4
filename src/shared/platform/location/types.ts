/** The phone's location services, not this app's right to use them. */
export type Location = {
  /** Whether appliances are found only while they are on, as on Android. */
  findsDevices: boolean;
  isOn(): Promise<boolean>;
  onChange(listener: (isOn: boolean) => void): () => void;
};
