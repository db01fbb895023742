import { ShadowVariant } from "@app/schema";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";
import { useTheme } from "@/shared/components/theme/theme";

const shadows = {
  [ShadowVariant.EXTRA_SMALL_SURFACE]: "xsSurface",
  [ShadowVariant.EXTRA_SMALL]: "xs",
  [ShadowVariant.SMALL]: "s",
  [ShadowVariant.MEDIUM]: "m",
  [ShadowVariant.LARGE]: "l",
} as const;

export const getDefaultBackgroundColor = (isDark: boolean) => (isDark ? "bg-fill-secondary" : "bg-fill");

/** How an elevated box looks as the card of a section. */
export function useCardLook(displayHints: SectionDisplayHints | null | undefined) {
  const shadowVariant = displayHints?.shadowVariant;
  const isDark = useTheme().type === "dark";
  return {
    borderRadius: "radius-20",
    backgroundColor: getDefaultBackgroundColor(isDark),
    // The server can name newer ones.
    shadow: (shadowVariant && shadows[shadowVariant]) || "l",
    ...(shadowVariant && ({ borderWidth: 0.5, borderColor: "border-image" } as const)),
  } as const;
}
