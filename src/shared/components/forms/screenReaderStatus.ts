import { useEffect, useState } from "react";
import { followScreenReader } from "@/platform/device/followScreenReader";

export type ScreenReaderStatus = "visual UI" | "text-to-speech";

/** Whether a screen reader runs; "visual UI" until the phone has answered. */
export function useScreenReaderStatus(): ScreenReaderStatus {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => followScreenReader(setIsOn), []);
  return isOn ? "text-to-speech" : "visual UI";
}

export function screenReaderMode(status: ScreenReaderStatus) {
  const isVisual = status === "visual UI";
  return {
    /** Moving the focus by itself interrupts what is being read out. */
    allowAutofocus: isVisual,
    allowPlaceholderTitles: isVisual,
    showDecorativeIcons: isVisual,
  };
}
