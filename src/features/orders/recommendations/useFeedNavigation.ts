import type { RecommendationContext } from "@app/schema";
import type { SearchReferrer } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useActions } from "@/core/state/hooks";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { useFeedSectionContext } from "@/features/feed/legacy/sectionContext";
import type { Category } from "@/features/search/CategoryGrid";
import { useNavigateToSearch } from "@/features/search/useNavigateToSearch";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

interface ProductTarget {
  id: string;
  title?: string;
  webUrl?: string;
  brokerId?: string;
  variantId?: string;
  nativeProductPagesEnabled?: boolean | null;
  isProductDiscoveryEligible?: boolean;
  referralSectionRecommendationContext?: RecommendationContext | null;
}

/** Opens what the sections of an older shopping feed show, and tells the opened screen which one led there. */
export function useFeedNavigation() {
  const { pageType, pageValue } = useFeedContext();
  const { sectionId } = useFeedSectionContext().trackingValues;
  const { getActiveTab } = useCurrentPageData();
  const navigation = useTovoNavigation();
  const { navigateToSearch } = useNavigateToSearch();
  const { navigateToStore } = useNavigateToStore();
  const { navigateToProductPage } = useNavigateToProductPage();

  return useActions(() => ({
    goToCategorySearch({ category, referrer }: { category?: Category; referrer: SearchReferrer }) {
      if (!category) return;
      navigateToSearch({
        referrer,
        filtersState: { category: { ...category, hasChildren: true } },
        referralPageType: pageType,
        referralSectionName: sectionId,
      });
    },
    goToReze({ id, onSale }: { id: string; onSale?: boolean | null }) {
      if (onSale) {
        const params = { rezeId: id, pageValue: id, onSale: true };
        navigation.navigate("App", {
          screen: getActiveTab(),
          params: { screen: "Store.ProductListing", params },
        });
        return;
      }
      navigateToStore({
        source: pageType,
        params: { rezeId: id, referralSectionName: sectionId, referralPage: { pageType } },
      });
    },
    goToProduct({ id, title, nativeProductPagesEnabled, ...product }: ProductTarget) {
      navigateToProductPage({
        ...product,
        productId: id,
        productTitle: title,
        referralPageType: pageType,
        referralPageValue: pageValue,
        referralSectionName: sectionId,
        rezeHasNativePagesEnabled: nativeProductPagesEnabled,
      });
    },
    goToAddPackageManually() {
      navigation.navigate("Orders", { screen: "AddDelivery", initial: false });
    },
  })).send;
}
