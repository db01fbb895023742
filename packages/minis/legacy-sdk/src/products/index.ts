export {
  DEFAULT_VIEWABILITY_CONFIG,
  ensureMoneyIsNonZeroNumberLessThanPrice,
  FormatMoney,
  findProductVariant,
  formatCount,
  formatMoney,
  IntersectionObserver,
  normaliseRating,
  ProductTrackingPixel,
  Shelf,
  type ShelfProps,
  squareThumbnail,
  TEST_ID,
  TrackingContext,
  TrackingPixel,
  TrackingProvider,
  useTrackingContext,
  VISIBLE_THRESHOLD,
} from "@app/minis-sdk";
export * from "./FavoritesButton";
export * from "./ProductCard";
export * from "./ProductLink";
export * from "./ProductLinkRoom";
export * from "./ProductVariantPrice";
export { RatingStar, ReviewStars } from "./ReviewStars";
export type { ShownProduct } from "./records";
export * from "./ScreenWidthContainer";
export * from "./TouchableProduct";
