import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import type { ButtonVariant, ColorToken, ShadowVariant } from "@/shared/components/theme/theme";

interface BannerLook {
  container: {
    backgroundColor: ColorToken;
    borderWidth?: number;
    borderColor?: ColorToken;
    shadow?: ShadowVariant;
  };
  text: ColorToken;
  chevronIcon: ColorToken;
  closeIcon: ColorToken;
  mainIcon: ColorToken;
  mainCTA: ButtonVariant;
}

const allOf = (color: ColorToken) => ({
  text: color,
  chevronIcon: color,
  closeIcon: color,
  mainIcon: color,
});

export const bannerVariants = {
  primary: {
    ...allOf("text-brand"),
    container: { backgroundColor: "bg-fill-brand-banner" },
    text: "text-brand-banner",
    mainCTA: "primary",
  },
  secondary: {
    container: {
      backgroundColor: "bg-fill",
      borderWidth: 0.5,
      borderColor: "border-image",
      shadow: "s",
    },
    text: "text",
    chevronIcon: "text-tertiary",
    closeIcon: "text-placeholder",
    mainIcon: "text",
    mainCTA: "tertiary",
  },
  tertiary: {
    container: { backgroundColor: "bg-fill-secondary" },
    text: "text",
    chevronIcon: "text-tertiary",
    closeIcon: "text-placeholder",
    mainIcon: "text",
    mainCTA: "outlined",
  },
  cash_friendly: {
    ...allOf(TOVO_CASH_COLORS.boostBadgeForeground),
    container: { backgroundColor: TOVO_CASH_COLORS.boostBadgeBackground },
    mainCTA: "outlined",
  },
  critical: {
    ...allOf("text-critical"),
    container: { backgroundColor: "bg-fill-critical-secondary" },
    mainCTA: "dangerous",
  },
} as const satisfies Record<string, BannerLook>;

export type BannerVariant = keyof typeof bannerVariants;
