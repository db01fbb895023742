import { UserRecommendationContentType } from "@app/schema";
import { InteractionType } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useActions } from "@/core/state/hooks";
import type { ProductModel } from "@/features/feed/types";
import { FeedbackAction, type FeedbackItem, type FeedbackSheetData } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";
import { useReportActionInteraction } from "@/features/feedback/useReportActionInteraction";

/** Each asks the user for the reason. */
export function useProductFeedback() {
  const { getPageViewUuid } = useCurrentPageData();
  const { showSheet } = useFeedbackSheet();
  const { reportActionInteraction } = useReportActionInteraction();

  const { send } = useActions(() => {
    const report = (interaction: InteractionType, { id: itemId }: ProductModel) =>
      reportActionInteraction({ interaction, itemId, itemType: UserRecommendationContentType.PRODUCT });
    const ask = (data: FeedbackSheetData) => showSheet({ initialRoute: "FeedbackReasonsSheet", data });

    return {
      hide(product: ProductModel) {
        report(InteractionType.FeedbackSheetNotInterested, product);
        ask({ item: feedbackItemOf(product), action: FeedbackAction.HIDE });
      },
      report(product: ProductModel) {
        report(InteractionType.FeedbackSheetReport, product);
        ask({
          item: feedbackItemOf(product),
          action: FeedbackAction.REPORT,
          sourcePageViewUuid: getPageViewUuid(),
        });
      },
      /** For a product that the user has hidden. */
      unhide(product: ProductModel) {
        ask({
          item: feedbackItemOf(product),
          action: FeedbackAction.UNHIDE,
          contextualSource: "PRODUCT_RECOMMENDATION",
          sourcePageViewUuid: getPageViewUuid(),
        });
      },
    };
  });
  return send;
}

const feedbackItemOf = ({ id, rezeName, eventData }: ProductModel): FeedbackItem => ({
  id,
  type: UserRecommendationContentType.PRODUCT,
  rezeName,
  itemUrl: eventData.webUrl ?? "",
});
