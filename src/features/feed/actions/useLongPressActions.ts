import { UserRecommendationContentType } from "@app/schema";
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
import { useFavorites } from "@/features/lists/favorites";
import { useUnsaveConfirmationSheet } from "@/features/lists/useUnsaveConfirmationSheet";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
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
        screen: "Home.DiscoverySearch",
        initial: false,
        params: {
          filtersState: {},
          referralPageType: getPageType(),
          referrer: SearchReferrer.SimilaritySearch,
          similarTo: [id],
        },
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

  function actionOf(key: LongPressActionKey, product: ProductModel): SpotlightAction {
    switch (key) {
      case "share":
        return {
          text: t("ProductCard.LongPressAction.Share"),
          icon: "native-share",
          onPress: () => share(product),
        };
      case "see_similar_products":
        return {
          text: t("ProductCard.LongPressAction.ShowSimilarProducts"),
          icon: hasProductCanvas ? "navigation-categories-filled" : "search-area",
          onPress: () => showSimilarProducts(product),
        };
      case "visit_reze":
        return {
          text: t("ProductCard.LongPressAction.VisitReze"),
          icon: "reze",
          onPress: () => visitStore(product),
        };
      case "report":
        return {
          text: t("Feed.RecommendationFeedback.ReportItem"),
          icon: "exclamation-circle",
          color: "text-critical",
          onPress: () => feedback.report(product),
        };
      case "hide":
        return {
          text: t("Feed.RecommendationFeedback.HideItem"),
          icon: "thumbs-down",
          onPress: () => feedback.hide(product),
        };
      case "unfavorite":
        return {
          text: t("ProductCard.LongPressAction.Unfavorite"),
          icon: "favorites-filled",
          onPress: () => unfavorite(product),
        };
      case "remove":
        return {
          text: t("ProductCard.LongPressAction.RemoveProduct"),
          icon: "delete",
          onPress: () => remove(product),
        };
    }
  }

  const { send } = useActions(
    () =>
      ({
        getLongPressActions: ({ product, longPressActionKeys }) =>
          longPressActionKeys.map((key) => actionOf(key, product)),
      }) satisfies Pick<ProductActions, "getLongPressActions">,
  );
  return send;
}
