export interface AlertButton {
  text: string;
  onPress?: () => void;
  /** "cancel" is also pressed by whoever closes the alert otherwise. */
  style?: "default" | "cancel" | "destructive";
}

export interface AlertContent {
  title: string;
  message?: string;
  /** Default one that says "OK". */
  buttons?: readonly AlertButton[];
}

export const okay: readonly AlertButton[] = [{ text: "OK" }];
