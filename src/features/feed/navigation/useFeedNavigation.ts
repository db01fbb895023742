import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { useFeed } from "@/features/feed/context/FeedContext";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { type ProductTarget, productPageOf } from "@/features/feed/products/productPageOf";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useNavigateToMini } from "@/shop/minis/useNavigateToMini";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

/** Opens what the cards of the server-driven feed show, and tells the opened screen which section led there. */
export function useFeedNavigation() {
  const { pageType, pageValue } = useFeed();
  const { sectionId, metadata } = useFeedSectionContext().trackingValues;
  const navigation = useTovoNavigation();
  const { navigateToStore } = useNavigateToStore();
  const { navigateToProductPage } = useNavigateToProductPage();
  const navigateToMini = useNavigateToMini();

  const { send } = useActions(() => ({
    goToReze(rezeId: string) {
      navigateToStore({
        source: pageType,
        params: { rezeId, referralSectionName: sectionId, referralPage: { pageType } },
      });
    },
    goToProduct({ item }: { item: ProductTarget }) {
      navigateToProductPage({
        ...productPageOf(item),
        referralPageType: pageType,
        referralPageValue: pageValue,
        referralSectionName: sectionId,
        referralSectionRecommendationContext: metadata?.recommendationContext,
      });
    },
    goToOrder(orderId: string) {
      navigation.push("OrderManagement", {
        orderId,
        referral: { pageType },
        referralSectionName: sectionId,
      });
    },
    goToDelivery({ id }: { id: string }) {
      navigation.push("Delivery", { deliveryId: id, referralSectionName: sectionId });
    },
    goToMini(id: string) {
      safeFireAndForget(() => navigateToMini({ id }));
    },
    goToAgent({ query, conversationId }: { query?: string; conversationId?: string }) {
      navigation.push("Agent.Index", { query, conversationId });
    },
  }));
  return send;
}
