import type { ApolloCache, Reference } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { UserRecommendationContentType } from "@app/schema";
import { InteractionType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { SpotlightAction } from "@/features/feed/cards/spotlight/spotlightContext";
import { useReportActionInteraction } from "@/features/feedback/useReportActionInteraction";
import { useToast } from "@/shared/components/toast/useToast";
import { ProductViewDeleteDocument, type ProductViewDeleteMutation } from "./productViewDelete.generated";

/** Takes products out of those that the user has viewed recently. */
export function useRemoveViewedProduct() {
  const client = useApolloClient();
  const { showError, showInfo } = useToast();
  const { reportActionInteraction } = useReportActionInteraction();

  const { send } = useActions(() => ({
    /** Shows nothing by itself. With the section's id, the product leaves that section at once. */
    removeProduct(productId: string, sectionId?: string) {
      return client.mutate({
        mutation: ProductViewDeleteDocument,
        variables: { id: productId },
        errorPolicy: "all",
        optimisticResponse: {
          productViewDelete: {
            __typename: "ProductViewDeletePayload",
            userErrors: [],
            deletedProductViewId: productId,
          },
        } as ProductViewDeleteMutation,
        update(cache, { data }) {
          if (sectionId && isRemoved(data)) removeFromSection(cache, sectionId, productId);
        },
      });
    },
    /** Tells the user how it went, and the screens that show the product. */
    async removeAndTell(productId: string, sectionId?: string) {
      const { data, error } = await send.removeProduct(productId, sectionId);
      if (error || !isRemoved(data)) return showError(t("Products.RemovedError"));
      reportActionInteraction({
        interaction: InteractionType.RecentlyViewedProductRemoved,
        itemId: productId,
        itemType: UserRecommendationContentType.PRODUCT,
      });
      showInfo(t("Products.Removed"));
      produceEventBusEvent("recently_viewed_product_removed");
    },
    makeLongPressAction: (productId: string, sectionId?: string): SpotlightAction => ({
      icon: "delete",
      text: t("ProductCard.LongPressAction.RemoveProduct"),
      onPress: () => safeFireAndForget(() => send.removeAndTell(productId, sectionId)),
    }),
  }));
  return send;
}

function isRemoved(data: ProductViewDeleteMutation | null | undefined) {
  const answer = data?.productViewDelete;
  return Boolean(answer?.deletedProductViewId) && answer?.userErrors.length === 0;
}

function removeFromSection(cache: ApolloCache, sectionId: string, productId: string) {
  cache.modify<{ products: readonly Reference[]; renderable: boolean }>({
    id: cache.identify({ __typename: "ProductGroupSection", id: sectionId }),
    fields: {
      products: (products, { readField }) =>
        (products as readonly Reference[]).filter((product) => readField("id", product) !== productId),
      renderable: (_, { readField }) =>
        (readField<readonly Reference[]>("products") ?? []).some(
          (product) => readField("id", product) !== productId,
        ),
    },
  });
}
