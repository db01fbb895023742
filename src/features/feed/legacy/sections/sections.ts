import type { FeedEntity } from "@/features/feed/legacy/tracking";
import type { LegacySection } from "@/features/feed/legacy/vocabulary";
import type { ResourceAction, Reze } from "@/features/feed/serverTypes";
import type { ProductModel } from "@/features/feed/types";
import type { FeedAction } from "@/features/feed/useFeedAction";
import type { SectionLayout } from "./layout";

interface SectionFields extends LegacySection {
  title?: string | null;
  action?: ResourceAction | null;
  layout?: SectionLayout | null;
  allowContentFeedback?: boolean | null;
}

export interface ProductsSectionRecord extends SectionFields {
  __typename: "ShoppingFeedProductsSection";
  /** Prepared for their cards by the page that has the section. */
  products?: { nodes?: readonly ProductModel[] | null } | null;
}

export interface ShopsSectionRecord extends SectionFields {
  __typename: "ShoppingFeedShopsSection";
  shops?: { nodes?: readonly Reze[] | null } | null;
  /** Its stores have sales, and open there. */
  onSaleFeedSection?: boolean | null;
}

export interface CategoriesSectionRecord extends SectionFields {
  __typename: "ShoppingFeedProductCategoriesSection";
  categories?: { nodes?: readonly Category[] | null } | null;
}

export interface Category {
  categoryGid: string;
  name?: string | null;
}

/** The section's own link. A press can say what exactly was pressed. */
export type SectionFeedAction = FeedAction<[entity?: FeedEntity]> | undefined;
