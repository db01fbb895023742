import { Alert } from "react-native";
import { type AlertContent, okay } from "./types";

export type { AlertButton, AlertContent } from "./types";

/** The phone's own alert, for code that has no screen to draw one on. */
export function showAlert({ title, message, buttons = okay }: AlertContent) {
  const cancel = buttons.find(({ style }) => style === "cancel");
  // Only Android can close one without a button.
  Alert.alert(title, message, [...buttons], { cancelable: Boolean(cancel), onDismiss: cancel?.onPress });
}
