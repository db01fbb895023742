import {
  extractMerchantCardTheme,
  type MerchantCardTheme,
} from "@/features/feed/cards/merchant/merchantCardTheme";
import type { VisualTheme } from "@/features/feed/serverTypes";
import { isDarkColor } from "@/shared/components/images/colorTests";

interface BrandLook {
  cardTheme: MerchantCardTheme;
  backgroundColor: string;
  /** What can be read on it. */
  forceTheme: "dark" | "light";
}

/** A store's colours for a card about an order of its, if it has chosen them: a logo's own colour isn't enough. */
export function useBrandedHeader(brandSettings: VisualTheme["brandSettings"]): BrandLook | undefined {
  const cardTheme = brandSettings ? extractMerchantCardTheme(brandSettings) : undefined;
  const isBranded =
    cardTheme?.type === "coverImage" ||
    (cardTheme?.type === "brandColor" && !!brandSettings?.headerTheme?.wordmark);
  if (!isBranded) return undefined;
  const backgroundColor = brandSettings?.colors?.coverDominant || cardTheme.backgroundColor;
  return { cardTheme, backgroundColor, forceTheme: isDarkColor(backgroundColor) ? "dark" : "light" };
}
