import { useMemo } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useActions } from "@/core/state/hooks";
import type { Reze } from "@/features/feed/serverTypes";
import { useRecommendationFeedback } from "@/features/feedback/feedbackContext";
import { FeedbackAction, feedbackItemOf } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";

interface Options {
  reze: Reze;
  xPos: number;
  yPos: number;
  onPress: (rezeId: string, xPos: number, yPos: number) => void;
  onLongPress?: (reze: Reze) => void;
}

/** What presses on a store's card do. For a store that the user has hidden, all offer to show it again. */
export function useMerchantCardActions({ reze, xPos, yPos, onPress, onLongPress }: Options) {
  const { getBlurredRezeSignal } = useRecommendationFeedback();
  const blurred = useMemo(() => getBlurredRezeSignal(reze.id), [getBlurredRezeSignal, reze.id]);
  const { showSheet } = useFeedbackSheet();
  const { getPageViewUuid } = useCurrentPageData();

  const { send: actions } = useActions(() => ({
    unhide() {
      showSheet({
        initialRoute: "FeedbackReasonsSheet",
        data: {
          item: feedbackItemOf(reze),
          action: FeedbackAction.UNHIDE,
          contextualSource: "PRODUCT_RECOMMENDATION",
          sourcePageViewUuid: getPageViewUuid(),
        },
      });
    },
    onPress() {
      if (blurred.peek()) actions.unhide();
      else onPress(reze.id, xPos, yPos);
    },
    onLongPress() {
      if (blurred.peek()) actions.unhide();
      else onLongPress?.(reze);
    },
  }));
  return { actions, blurred };
}
