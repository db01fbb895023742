/**
 * All that draws samples. Reach it by `import()` only: what makes them up is large, and no shopper's start is to wait
 * for it.
 */
export { ProductGallery } from "@/developer/gallery/ProductGallery";
