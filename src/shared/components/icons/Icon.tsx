import { memo } from "react";
import { silentDrawing } from "@/core/lib/hideFromAccessibility";
import { useTheme } from "@/shared/components/theme/theme";
import { iconsMap } from "./iconsMap";
import { ICON_SIZES } from "./sizes";
import type { IconProps } from "./types";

/** In a browser, long texts beside an icon would make it smaller, and a backdrop would cover it. */
const likeOnPhones = { flexShrink: 0, position: "relative" } as const;

/**
 * A square icon in one colour. A name that is not in the table draws nothing.
 *
 * @noUseSignals
 */
export const Icon = memo(function Icon({
  name,
  size = "m",
  sizeInPixels,
  color = "text",
  colorOverride,
  style,
  testID,
}: IconProps) {
  const { colors } = useTheme();
  const Drawing = iconsMap[name];
  if (!Drawing) return null;

  const points = sizeInPixels ?? ICON_SIZES[size];
  return (
    <Drawing
      width={points}
      height={points}
      color={colorOverride ?? colors[color]}
      style={[likeOnPhones, style]}
      testID={testID}
      {...silentDrawing}
    />
  );
});
