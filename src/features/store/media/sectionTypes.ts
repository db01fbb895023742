/** The kinds of sections that a store's page is made of, as the server names them. */
export const SectionType = {
  PRODUCT_GROUP: "ProductGroupSection",
  COLLECTION: "CollectionsSection",
  CATEGORY: "CategoriesSection",
  PRODUCT: "ProductsSection",
  REVIEWS: "ReviewsSection",
  MEDIA_HERO: "MediaHeroSection",
  MINIS: "MinisEntryPointsSection",
  MINIS_V2: "MinisEntryPointsV2Section",
  MINIS_EXTENSIONS: "MinisExtensionsSection",
  CHIP_SHELF: "ChipShelfLayout",
  ANNOUNCEMENTS: "AnnouncementsSection",
  HEADER: "HeaderSection",
} as const;

// The layouts that each kind can ask for.
export const DefaultDisplayType = "ShelfLayout";
export const ProductDisplayType = { SHELF: "ShelfLayout", GRID: "GridLayout" } as const;
export const CollectionDisplayType = { SHELF: "ShelfLayout" } as const;
export const ReviewsDisplayType = { SHELF: "ShelfLayout", GRID: "GridLayout" } as const;
