import { ContentItemSize, SectionDisplayOption } from "@app/schema";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";
import { hasSectionDisplayOption } from "@/features/feed/vocabulary/displayOptions";

/** How large a card is drawn. The card decides what it leaves out. */
export const CardSize = {
  THUMBNAIL: "thumbnail",
  COMPACT: "compact",
  DEFAULT: "default",
  FULLWIDTH: "fullWidth",
  LOGO: "logo",
  XXS: "xxs",
  XS: "xs",
  S: "s",
  M: "m",
  L: "l",
  XL: "xl",
} as const;
export type CardSize = (typeof CardSize)[keyof typeof CardSize];

/** The size for the items of a server section; medium for a size that this version doesn't know. */
export const getCardSize = (itemSize: ContentItemSize | null | undefined): CardSize =>
  itemSize && Object.hasOwn(ContentItemSize, itemSize) ? CardSize[itemSize] : CardSize.M;

/** The part of the screen that the section is meant to fill, if it says so. */
export function getSectionHeight({
  displayHints,
}: {
  displayHints?: SectionDisplayHints | null;
}): "HALF" | "FULL" | undefined {
  if (hasSectionDisplayOption({ displayHints, option: SectionDisplayOption.SCREEN_SIZE_HALF })) return "HALF";
  if (hasSectionDisplayOption({ displayHints, option: SectionDisplayOption.SCREEN_SIZE_FULL })) return "FULL";
  return undefined;
}
