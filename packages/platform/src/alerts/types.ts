export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  title: string;
  message?: string;
  /** At most three, the confirming one last. Without any, the alert has "OK". */
  buttons?: AlertButton[];
  /** Whether the back key or a tap outside closes it. Off by default. */
  cancelable?: boolean;
  /** Called when it closes without a button being pressed, as when a newer alert replaces it. */
  onDismiss?: () => void;
}

export type ShowAlert = (options: AlertOptions) => void;
