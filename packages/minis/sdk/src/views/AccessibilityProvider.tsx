import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from "react";
import { AccessibilityInfo } from "react-native";
import { followScreenReader } from "@/platform/device/followScreenReader";

export interface AccessibilitySettings {
  isReduceMotionEnabled: boolean;
  isScreenReaderEnabled: boolean;
}

const AccessibilityContext = createContext<AccessibilitySettings>({
  isReduceMotionEnabled: false,
  isScreenReaderEnabled: false,
});

/** How the user has set up the phone, for minis that move and speak. It follows every change. */
export function AccessibilityProvider({ children }: { children?: ReactNode }) {
  const [isReduceMotionEnabled, setReduceMotion] = useState(false);
  const [isScreenReaderEnabled, setScreenReader] = useState(false);
  useEffect(() => followScreenReader(setScreenReader), []);
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener("reduceMotionChanged", setReduceMotion);
    // Without an answer everything moves.
    AccessibilityInfo.isReduceMotionEnabled().then(setReduceMotion, () => undefined);
    return () => subscription.remove();
  }, []);
  const settings = useMemo(
    () => ({ isReduceMotionEnabled, isScreenReaderEnabled }),
    [isReduceMotionEnabled, isScreenReaderEnabled],
  );
  return <AccessibilityContext value={settings}>{children}</AccessibilityContext>;
}

export const useAccessibilitySettings = () => useContext(AccessibilityContext);
