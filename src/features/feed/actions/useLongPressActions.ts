import { UserRecommendationContentType } from "@app/schema";
import { useMemo } from "react";
import { InteractionType, SearchReferrer } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useCurrentPageData } from "@/core/currentPage/context";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { SpotlightAction } from "@/features/feed/cards/spotlight/spotlightContext";
import type { ProductModel } from "@/features/feed/types";
import { useReportActionInteraction } from "@/features/feedback/useReportActionInteraction";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useFavorites } from "@/shop/lists/favorites";
import { useUnsaveConfirmationSheet } from "@/shop/lists/useUnsaveConfirmationSheet";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import type { LongPressActionKey, ProductActions } from "./productActions";
import { useGenerateShareLink } from "./useGenerateShareLink";
import { useProductFeedback } from "./useProductFeedback";
import { useRemoveViewedProduct } from "./useRemoveViewedProduct";

/** What a long press on a product's card can offer. */
export function useLongPressActions(): Pick<ProductActions, "getLongPressActions"> {
  const hasProductCanvas = useFeatureFlag(FeatureFlag.ProductCanvas, { valueIfUninitialized: false });
  const { getPageType } = useCurrentPageData();
  const navigation = useTovoNavigation();
  const { navigateToStore } = useNavigateToStore();
  const { nativeShare } = useGenerateShareLink();
  const { removeProduct } = useRemoveViewedProduct();
  const { removeFavorite } = useFavorites();
  const unsaveConfirmation = useUnsaveConfirmationSheet();
  const feedback = useProductFeedback();
  const { reportActionInteraction } = useReportActionInteraction();

  const report = (interaction: InteractionType, { id: itemId }: ProductModel) =>
    reportActionInteraction({ interaction, itemId, itemType: UserRecommendationContentType.PRODUCT });

  function share(product: ProductModel) {
    const { id, variantId, eventData } = product;
    safeFireAndForget(() => nativeShare({ type: "product", id, variantId, fallbackUrl: eventData.shareUrl }));
    report(InteractionType.LongPressShare, product);
  }

  function showSimilarProducts(product: ProductModel) {
    const { id, title } = product;
    if (hasProductCanvas) {
      navigation.navigate("ProductCanvas", { query: title, seedProductId: id });
    } else {
      navigation.navigate("DiscoverySearch", {
        filtersState: {},
        referralPageType: getPageType(),
        referrer: SearchReferrer.SimilaritySearch,
        similarTo: [id],
      });
    }
    report(InteractionType.LongPressShowSimilarProducts, product);
  }

  function visitStore(product: ProductModel) {
    navigateToStore({ source: getPageType(), params: { rezeId: product.eventData.brokerId } });
    report(InteractionType.LongPressVisitReze, product);
  }

  function unfavorite({ id: productId, variantId, eventData }: ProductModel) {
    if (!variantId) return;
    const { brokerId, isInMultipleLists } = eventData;
    const onUnsave = () =>
      safeFireAndForget(() => removeFavorite({ variantId, productId, brokerId, showUndo: true }));
    if (isInMultipleLists) unsaveConfirmation.show({ onUnsave });
    else onUnsave();
  }

  function remove({ id, eventData }: ProductModel) {
    safeFireAndForget(() => removeProduct(id, eventData.sectionId));
  }

  const press: { readonly [Key in LongPressActionKey]: (product: ProductModel) => void } = {
    share,
    see_similar_products: showSimilarProducts,
    visit_reze: visitStore,
    report: feedback.report,
    hide: feedback.hide,
    unfavorite,
    remove,
  };
  // Once, and not for every card that is drawn.
  const entries = useMemo(() => entriesOf(hasProductCanvas), [hasProductCanvas]);

  const { send } = useActions(
    () =>
      ({
        getLongPressActions: ({ product, longPressActionKeys }) =>
          longPressActionKeys
            // A product can come without its store.
            .filter((key) => key !== "visit_reze" || product.eventData.brokerId)
            .map((key) => ({ ...entries[key], onPress: () => press[key](product) })),
      }) satisfies Pick<ProductActions, "getLongPressActions">,
  );
  return send;
}

type Entry = Omit<SpotlightAction, "onPress">;

const entriesOf = (hasProductCanvas: boolean): { readonly [Key in LongPressActionKey]: Entry } => ({
  share: { text: t("ProductCard.LongPressAction.Share"), icon: "native-share" },
  see_similar_products: {
    text: t("ProductCard.LongPressAction.ShowSimilarProducts"),
    icon: hasProductCanvas ? "navigation-categories-filled" : "search-area",
  },
  visit_reze: { text: t("ProductCard.LongPressAction.VisitReze"), icon: "reze" },
  report: {
    text: t("Feed.RecommendationFeedback.ReportItem"),
    icon: "exclamation-circle",
    color: "text-critical",
  },
  hide: { text: t("Feed.RecommendationFeedback.HideItem"), icon: "thumbs-down" },
  unfavorite: { text: t("ProductCard.LongPressAction.Unfavorite"), icon: "favorites-filled" },
  remove: { text: t("ProductCard.LongPressAction.RemoveProduct"), icon: "delete" },
});
