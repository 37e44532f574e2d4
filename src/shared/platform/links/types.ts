export type Links = {
  /** Hands the address to the app that serves it; rejects when there is none. */
  open(address: string): Promise<void>;
  /** Shows a web page over the app. */
  openInApp(address: string): Promise<void>;
  openAppSettings(): void;
  openWiFiSettings(): void;
  openNotificationSettings(): void;
  /** The link that opened the app, if one did. */
  first(): Promise<string | null>;
  onLink(listener: (link: string) => void): () => void;
};
