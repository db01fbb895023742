export type { BundleProduct, BundleVariant } from "./BundleCarousel";
export * from "./BundleCollection";
export * from "./BundleProductsCarousel";
export * from "./BundleProductsQuantityCarousel";
export * from "./BundleUpsell";
