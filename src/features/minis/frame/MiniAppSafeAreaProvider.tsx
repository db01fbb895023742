import { type ReactNode, useMemo } from "react";
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from "react-native-safe-area-context";
import { useMinisFeature } from "../viewer/useMinisFeature";
import { MINIS_FRAME_FOOTER_CONTENT_HEIGHT } from "./constants";

/** Tells a mini how much of the screen is its own: all above the frame's footer. */
export function MiniAppSafeAreaProvider({ children }: { children: ReactNode }) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  const screen = useSafeAreaFrame();
  const isFullBleed = useMinisFeature("FULL_BLEED_VIEWER");

  const insets = useMemo(
    () => ({ top: isFullBleed ? top : 0, bottom: 0, left, right }),
    [isFullBleed, top, left, right],
  );
  const frame = useMemo(() => {
    const y = isFullBleed ? 0 : top;
    return { ...screen, y, height: screen.height - y - bottom - MINIS_FRAME_FOOTER_CONTENT_HEIGHT };
  }, [screen, isFullBleed, top, bottom]);

  return (
    // Native views look for a provider of their own. What it measures is right on phones; browsers know only the window.
    <SafeAreaProvider initialMetrics={{ insets, frame }}>
      <SafeAreaFrameContext value={frame}>
        <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
      </SafeAreaFrameContext>
    </SafeAreaProvider>
  );
}
