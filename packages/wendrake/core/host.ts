import type {AxiosInstance} from 'axios';
import type {Store} from 'effector';

/** What the app hands to the tool, which knows nothing else of it. */
export type WendrakeApp = {
  /** The client through which the app's requests leave. */
  httpClient: AxiosInstance;
  environments: {
    names: readonly string[];
    $current: Store<string>;
    choose(name: string): void;
  };
  keyValue: {get(key: string): string | null; set(key: string, text: string): void};
  links: {
    /** The link that opened the app, if one did. */
    first(): Promise<string | null>;
    onLink(listener: (link: string) => void): () => void;
  };
  /** The system's dialog. */
  alert(title: string, message: string, buttons: AlertButton[]): void;
};

type AlertButton = {text: string; onPress?: () => void; style?: 'cancel' | 'destructive'};
