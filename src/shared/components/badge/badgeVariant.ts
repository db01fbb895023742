import type { LinearGradientProps } from "@/shared/components/gradient/LinearGradient";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";

interface BadgeLooks {
  backgroundColor: ColorToken;
  /** Of the text and the icon. */
  color: ColorToken;
  icon?: IconName;
  /** Sets the text off from a light picture that shows through. */
  hasShadow?: boolean;
  /** In place of the background colour. */
  gradient?: Pick<LinearGradientProps, "colors" | "start" | "end" | "locations">;
}

const { cashbackBadgeBackground, cashbackBadgeForeground, boostBadgeBackground, boostBadgeForeground } =
  TOVO_CASH_COLORS;

/** Its dark ends follow the diagonal of a sash across a corner. */
const sashGradient = {
  colors: ["#3D0D13", "#841937", "#3D0D13"],
  locations: [0.0137, 0.4998, 1],
  start: { x: 0.185, y: 0.889 },
  end: { x: 0.815, y: 0.111 },
};
const seasonalGradient = {
  colors: ["#841422", "#AA1B44", "#3D0D13"],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
};

export const badgeVariantProps = {
  saleFilled: { backgroundColor: "bg-fill-fixed-dark", color: "text-fixed-light" },
  cashBack: { backgroundColor: cashbackBadgeBackground, color: cashbackBadgeForeground, icon: "cashback" },
  multiplierFilled: {
    backgroundColor: boostBadgeBackground,
    color: boostBadgeForeground,
    icon: "bolt-filled",
  },
  tovoCampaignsOfferCashBack: { backgroundColor: cashbackBadgeBackground, color: cashbackBadgeForeground },
  tovoCampaignsOffer: { backgroundColor: boostBadgeBackground, color: boostBadgeForeground },
  discountFilled: { backgroundColor: "bg-fill-fixed-dark", color: "text-fixed-light" },
  promiseFilled: { backgroundColor: "bg-fill-brand", color: "text-fixed-light", icon: "tovo-logo" },
  priceFilled: { backgroundColor: "bg-overlay-fixed-dark-30", color: "text-fixed-light", hasShadow: true },
  quantityFilled: { backgroundColor: "bg-fill-fixed-light", color: "text-fixed-dark" },
  subdued: { backgroundColor: "bg-overlay-fixed-light-75", color: "text-fixed-dark" },
  default: { backgroundColor: "bg-fill-secondary", color: "text-brand" },
  sponsored: { backgroundColor: "bg-overlay-fixed-dark-30", color: "text-fixed-light", hasShadow: true },
  discountText: { backgroundColor: "transparent", color: "text-caution" },
  merchandisingText: { backgroundColor: "transparent", color: "text-brand" },
  multiplierText: { backgroundColor: "transparent", color: "text-brand" },
  ratingText: { backgroundColor: "transparent", color: "text", icon: "star-filled" },
  visitStoreText: { backgroundColor: "transparent", color: "text-tertiary" },
  sashOffer: { backgroundColor: "bg-fill-caution", color: "text-fixed-light", gradient: sashGradient },
  sashCashBack: { backgroundColor: "bg-fill-secondary", color: "text-fixed-light", gradient: sashGradient },
  sashSale: { backgroundColor: "bg-fill-fixed-dark", color: "text-fixed-light" },
  bfcm2025: { backgroundColor: "transparent", color: "text-fixed-light", gradient: seasonalGradient },
} as const satisfies Record<string, BadgeLooks>;

export type BadgeVariant = keyof typeof badgeVariantProps;

export const badgeLooks = (variant: BadgeVariant): BadgeLooks => badgeVariantProps[variant];
