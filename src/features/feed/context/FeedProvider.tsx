import { UserRecommendationContentType } from "@app/schema";
import { type ReactNode, useMemo } from "react";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { useRemoveSectionFromCache } from "@/features/feed/swipe/useRemoveSection";
import { type FeedbackItem, feedbackItemOf } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";
import { FeedContext, type FeedContextValue, type SectionSheetRequest } from "./FeedContext";

interface Props extends Omit<FeedContextValue, "sectionActions"> {
  children?: ReactNode;
}

/** Around the rows of one server-driven feed. */
export function FeedProvider({
  pageType,
  pageValue,
  feedId,
  listRef,
  dynamicHeightsEnabled,
  children,
}: Props) {
  const removeFromCache = useRemoveSectionFromCache();
  const { showSheet } = useFeedbackSheet();

  const { send: sectionActions } = useActions(() => ({
    showSectionSheet({ id, typename, reze, productList }: SectionSheetRequest) {
      showSheet({
        initialRoute: "SectionOverflowMenu",
        data: {
          reze: reze ?? undefined,
          productList: productList ?? undefined,
          item: itemOf({ reze, productList }),
          // The feed reads its sections from the cache, so this one leaves it.
          onActionComplete: () => removeFromCache(typename, id),
        },
      });
    },
  }));

  const feed = useMemo(
    () => ({ pageType, pageValue, feedId, listRef, dynamicHeightsEnabled, sectionActions }),
    [pageType, pageValue, feedId, listRef, dynamicHeightsEnabled, sectionActions],
  );
  return (
    <FeedContext value={feed}>
      <ProductActionsProvider>{children}</ProductActionsProvider>
    </FeedContext>
  );
}

function itemOf({
  reze,
  productList,
}: Pick<SectionSheetRequest, "reze" | "productList">): FeedbackItem | undefined {
  if (productList) {
    return {
      id: productList.id,
      type: UserRecommendationContentType.PRODUCT_LIST,
      productListName: productList.name ?? "",
      ownerName: productList.owner?.displayName ?? "",
      itemUrl: productList.shareUrl ?? "",
    };
  }
  return reze ? feedbackItemOf(reze) : undefined;
}
