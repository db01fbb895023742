/*
 * Translates the layout height that the server names into the app's card size and the space
 * between rows. Both lookups accept a missing or unlisted height and fall back to a default.
 */
import { ShoppingFeedContentLayoutHeight } from "@app/schema";
import { CardSize } from "@/features/feed/sizes/cardSize";

/**
 * STANDARD has no entry, so getCardSize gives it CardSize.DEFAULT, just as it does for null.
 */
const sizes: { [height: string]: CardSize | undefined } = {
  [ShoppingFeedContentLayoutHeight.THUMBNAIL]: CardSize.THUMBNAIL,
  [ShoppingFeedContentLayoutHeight.COMPACT]: CardSize.COMPACT,
  [ShoppingFeedContentLayoutHeight.XS]: CardSize.XS,
  [ShoppingFeedContentLayoutHeight.S]: CardSize.S,
  [ShoppingFeedContentLayoutHeight.M]: CardSize.M,
  [ShoppingFeedContentLayoutHeight.L]: CardSize.L,
  [ShoppingFeedContentLayoutHeight.XL]: CardSize.XL,
};

type LayoutHeight = ShoppingFeedContentLayoutHeight | null | undefined;

/** For cards that the server lays out by height. */
export const getCardSize = (height: LayoutHeight): CardSize => sizes[height ?? ""] ?? CardSize.DEFAULT;

/** Between the rows of such cards. */
export function getRowPadding(height: LayoutHeight) {
  // The heights XS to XL, like a missing height, take the default of space-12.
  switch (height) {
    case ShoppingFeedContentLayoutHeight.THUMBNAIL:
    case ShoppingFeedContentLayoutHeight.COMPACT:
      return "space-0";
    case ShoppingFeedContentLayoutHeight.STANDARD:
      return "space-16";
    default:
      return "space-12";
  }
}

/**
 * Leaves out THUMBNAIL, COMPACT and DEFAULT, so a size that came from the fallback is not listed
 * here.
 */
const tshirtSizes: readonly CardSize[] = [CardSize.XS, CardSize.S, CardSize.M, CardSize.L, CardSize.XL];
export const isTshirtSize = (size: CardSize) => tshirtSizes.includes(size);
