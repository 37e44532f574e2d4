export type Wifi = {name: string; frequency: number | null};

export type Network = {
  /** Null until the first report. */
  isReachable(): boolean | null;
  onChange(listener: (isReachable: boolean | null) => void): () => void;
  /** Rejects, or has an empty name, where the phone hides it. */
  wifi(): Promise<Wifi>;
};
