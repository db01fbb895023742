import type { StyleProp, ViewStyle } from "react-native";
import { silentDrawing } from "@/core/lib/hideFromAccessibility";
import type { ColorToken } from "../theme/colors";
import { ICON_SIZES, type IconSize } from "../theme/sizes";
import { useTheme } from "../theme/theme";
import { getIconOverrideStyles } from "./getIconOverrideStyles";
import { type IconName, iconsMap } from "./iconsMap";

/** In a browser, long texts beside an icon would make it smaller, and a backdrop would cover it. */
const likeOnPhones = { flexShrink: 0, position: "relative" } as const;

interface IconProps {
  name: IconName;
  /** Default "m". */
  size?: IconSize;
  /** Default "text". */
  color?: ColorToken;
  /** Centres hearts and the play sign by eye. */
  autoAlignment?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A square icon in one colour, which screen readers pass over. A name that is not in the table draws nothing.
 *
 * @noUseSignals
 */
export function Icon({ name, size = "m", color = "text", autoAlignment = false, style }: IconProps) {
  const { colors } = useTheme();
  const Drawing = Object.hasOwn(iconsMap, name) ? iconsMap[name] : undefined;
  if (!Drawing) return null;

  return (
    <Drawing
      width={ICON_SIZES[size]}
      height={ICON_SIZES[size]}
      color={colors[color]}
      accessible={false}
      {...silentDrawing}
      style={[likeOnPhones, autoAlignment && getIconOverrideStyles(name, size), style]}
    />
  );
}
