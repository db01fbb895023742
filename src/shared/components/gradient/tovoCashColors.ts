import { Palette } from "@/core/theme/palette";

const { OxBlood } = Palette;

/** The colours of cash rewards. */
export const TOVO_CASH_COLORS = {
  unbadgedText: "text-brand",
  unbadgedTextFixed: "text-brand-banner",
  boostBadgeBackground: "bg-fill-brand",
  boostBadgeForeground: "text-fixed-light",
  cashbackBadgeBackground: "bg-fill-fixed-highlight",
  cashbackBadgeForeground: "bg-fill-brand",
  progressBar: "text-brand",
  avatarBorderGradient: {
    start: { x: 0, y: 0 },
    end: { x: 1, y: 1 },
    locations: [0.35, 0.65],
    colors: ["#5433EB", "#C8BAFA"],
  },
  featuredAvatarBorderGradient: {
    start: { x: 0.7, y: 1 },
    end: { x: 0.3, y: 0 },
    locations: [0.0137, 0.5339, 1],
    colors: [OxBlood.L5, OxBlood.L30, OxBlood.D60],
  },
  featuredUnbadgedText: "text-oxblood",
} as const;
