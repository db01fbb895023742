import { ICON_SIZES, type IconSize } from "../theme/sizes";
import type { IconName } from "./iconsMap";

/** Moves drawings whose weight isn't in their middle to where the eye expects them. */
export function getIconOverrideStyles(name: IconName, size: IconSize) {
  const points = ICON_SIZES[size];
  if (name === "heart" || name === "favorites-heart") return { transform: [{ translateY: points / 20 }] };
  if (name === "play") return { transform: [{ translateX: points / 10 }] };
}
