export type AlertButton = {text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive'};

/** The system's dialog. Without buttons it has one, "OK". */
export type Alert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: {isCancelable?: boolean; onDismiss?: () => void},
) => void;
