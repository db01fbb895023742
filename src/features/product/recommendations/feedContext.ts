import { RecommendationContext } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";

/** Whether a product's recommendations come from its own store, or from any. */
export type FeedContextValue = "SINGLE_BROKER" | "MULTI_BROKER";

const multiBrokerPages: readonly unknown[] = [
  PageType.TovoHome,
  PageType.FavoritesTab,
  PageType.AccountProfile,
  PageType.OrderManagement,
  PageType.ShopsNearbyList,
  PageType.FeedProductsSection,
  PageType.DiscoverySearchScreen,
  PageType.BoostedShops,
  PageType.SectionDetails,
  PageType.MultiBrokerDeepLinkUrl,
];

interface Referral {
  referralPageType?: PageType | null;
  /** Of the feed's section that led to the product; null is an answer of its own. */
  referralSectionRecommendationContext?: RecommendationContext | null;
}

/** Who looks around among all stores goes on doing so, and who is in one store stays there. */
export function getFeedContext({
  referralPageType,
  referralSectionRecommendationContext: section,
}: Referral): FeedContextValue {
  if (multiBrokerPages.includes(referralPageType)) return "MULTI_BROKER";
  return section === null || section === RecommendationContext.MULTI_BROKER
    ? "MULTI_BROKER"
    : "SINGLE_BROKER";
}
