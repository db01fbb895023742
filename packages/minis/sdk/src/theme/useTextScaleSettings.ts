import { useMemo } from "react";
import { settings, type TextScaleSettings, textScale } from "@/core/theme/textScale";
import { useFontScale } from "@/platform/fontScale";

/** What a layout does for the user's text size. */
export function useTextScaleSettings(): TextScaleSettings {
  const fontScale = useFontScale();
  return useMemo(() => settings(textScale({ fontScale })), [fontScale]);
}
