/**
 * All that draws samples. Reach it by `import()` only: what makes them up is large, and no shopper's start is to wait
 * for it.
 */
export { HomeFeedBenchmarkScreen } from "@/developer/feed/HomeFeedBenchmarkScreen";
export { StaticFeedRenderer } from "@/developer/feed/StaticFeedRenderer";
export { CardsGallery } from "@/developer/gallery/CardsGallery";
export { OrdersGallery } from "@/developer/gallery/OrdersGallery";
export { ProductGallery } from "@/developer/gallery/ProductGallery";
