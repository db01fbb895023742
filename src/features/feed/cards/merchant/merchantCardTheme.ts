import type { VisualTheme } from "@/features/feed/serverTypes";

type BrandSettings = NonNullable<VisualTheme["brandSettings"]>;

export type MerchantCardTheme =
  | {
      type: "coverImage";
      coverImageUrl: string;
      coverImageThumbhash?: string | null;
      backgroundColor: string;
    }
  | { type: "brandColor" | "logoColor"; backgroundColor: string };

/** The look that a store's brand gives to its cards and headers. */
export function extractMerchantCardTheme({
  headerTheme,
  colors,
}: BrandSettings): MerchantCardTheme | undefined {
  const { coverImage, thumbnailImage } = headerTheme ?? {};
  const coverImageUrl = coverImage?.url || thumbnailImage?.url;
  if (coverImageUrl && colors?.coverDominant) {
    return {
      type: "coverImage",
      coverImageUrl,
      coverImageThumbhash: coverImage?.thumbhash || thumbnailImage?.thumbhash,
      backgroundColor: colors.coverDominant,
    };
  }
  if (colors?.primary) return { type: "brandColor", backgroundColor: colors.primary };
  if (colors?.logoDominant) return { type: "logoColor", backgroundColor: colors.logoDominant };
  return undefined;
}
