import { BackHandler } from "react-native";

/** True when the press is dealt with, and goes to no other handler. */
export type BackPressHandler = () => boolean | undefined;

/** Hands on the presses of Android's back button; the last handler that came is asked first. */
export function onBackButton(handler: BackPressHandler) {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}
