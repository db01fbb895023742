// The older shopping feed: sections of products, stores and categories, as the order page shows them.
import type { ShoppingFeedSectionLayoutType } from "@app/schema";
import { hasTypename, typenames } from "@/features/feed/vocabulary/typename";

export const FeedSectionType = typenames(
  "ShoppingFeedProductCategoriesSection",
  "ShoppingFeedProductsSection",
  "ShoppingFeedShopsSection",
);

/** How a section lays out its cards. */
export const DisplayKind = typenames("GRID", "SHELF", "SINGLE", "CAROUSEL");
export type DisplayKind = keyof typeof DisplayKind;

/** What every section of these pages has, also those of the order page that aren't in `FeedSectionType`. */
export interface LegacySection {
  __typename?: string;
  id: string;
  layout?: { kind?: ShoppingFeedSectionLayoutType | null } | null;
  gid?: {
    domain?: string | null;
    scope?: string | null;
    /** JSON. */
    attributes?: string | null;
    modelId?: string | null;
  } | null;
}
type Section = Pick<LegacySection, "__typename" | "gid"> | null | undefined;

export const isShopsSection = hasTypename("ShoppingFeedShopsSection");
export const isMultiMerchantSection = hasTypename("ShoppingFeedProductsSection");
export const isProductCategorySection = hasTypename("ShoppingFeedProductCategoriesSection");

export const isOrderManagementSection = (section: Section) => section?.gid?.domain === "OrderManagement";

export const isOrderManagementSubcategorySection = (section: Section) =>
  isProductCategorySection(section) &&
  isOrderManagementSection(section) &&
  section.gid?.scope === "product_categories" &&
  variantOf(section.gid.attributes) === "subcategories";

function variantOf(attributes: string | null | undefined): unknown {
  try {
    return JSON.parse(attributes ?? "")?.variant;
  } catch {
    // Attributes of another form name no variant.
    return undefined;
  }
}

export const isRecentlyViewed = (text: string | null | undefined) =>
  text?.includes("recently_viewed") ?? false;
