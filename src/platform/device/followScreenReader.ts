import { AccessibilityInfo } from "react-native";

/** Tells whether a screen reader runs, now and at every change, until the returned function is called. */
export function followScreenReader(tell: (isOn: boolean) => void) {
  const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", tell);
  // Without an answer the screen stays as it is.
  AccessibilityInfo.isScreenReaderEnabled().then(tell, () => undefined);
  return () => subscription.remove();
}
