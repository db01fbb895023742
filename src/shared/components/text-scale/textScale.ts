import { createContext, useContext, useMemo } from "react";
import { settings, type TextScaleSettings, textScale } from "@/core/theme/textScale";
import { useFontScale } from "@/platform/fontScale";

export const TextScaleContext = createContext<TextScaleSettings | undefined>(undefined);

/** The settings for `TextScaleContext`, made once at the app's root. */
export function useTextScaleSetup() {
  const fontScale = useFontScale();
  return useMemo(() => settings(textScale({ fontScale })), [fontScale]);
}

export function useTextScaleSettings() {
  const found = useContext(TextScaleContext);
  if (!found) throw new Error("Please setup TextScaleContext at App using useTextScaleSetup");
  return found;
}

/** A size grown with the text, by `maximumScale` at most. */
export function useAccessibleSize(size: number, maximumScale?: number) {
  const fontScale = useFontScale();
  return size * (maximumScale ? Math.min(fontScale, maximumScale) : fontScale);
}
