import type { RecommendationContext } from "@app/schema";
import type { FeedEntity } from "@/features/feed/legacy/tracking";
import type { LegacySection } from "@/features/feed/legacy/vocabulary";
import type { DiscoveryProduct, ResourceAction, Reze } from "@/features/feed/serverTypes";
import type { FeedAction } from "@/features/feed/useFeedAction";
import type { Category } from "@/features/search/CategoryGrid";
import type { SectionLayout } from "./layout";

interface SectionFields extends LegacySection {
  title?: string | null;
  action?: ResourceAction | null;
  layout?: SectionLayout | null;
  allowContentFeedback?: boolean | null;
}

export interface ProductsSectionRecord extends SectionFields {
  __typename: "ShoppingFeedProductsSection";
  /** Its products come with a request of their own. */
  deferred?: boolean | null;
  recommendationContext?: RecommendationContext | null;
  products?: { nodes?: readonly DiscoveryProduct[] | null } | null;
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

/** The section's own link. A press can say what exactly was pressed. */
export type SectionFeedAction = FeedAction<[entity?: FeedEntity]> | undefined;
