import type { UserContentReportReason, UserRecommendationHideReason } from "@app/schema";
import { createContext, useContext } from "react";
import { InteractionType } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import { useRecommendationFeedback } from "@/features/feedback/feedbackContext";
import {
  type FeedbackAction,
  type FeedbackSheetData,
  shouldNavigateBack,
} from "@/features/feedback/sheetData";
import { useReportActionInteraction } from "@/features/feedback/useReportActionInteraction";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";

const interactions = {
  HIDE: InteractionType.FeedbackSheetNotInterested,
  REPORT: InteractionType.FeedbackSheetReport,
} satisfies Partial<Record<FeedbackAction, InteractionType>>;

/**
 * What the sheet's routes do. It belongs to the page below the sheet: inside, navigation means the sheet's own
 * stack.
 */
export function useFeedbackFlow(data: FeedbackSheetData, dismiss: () => void) {
  const { item, onActionComplete, contextualSource } = data;
  const { actions } = useRecommendationFeedback();
  const { reportActionInteraction } = useReportActionInteraction();
  const { showFeedback, showErrorWithNetworkCheck } = useToast();
  const { getPageType, getPageViewUuid } = useCurrentPageData();
  const { navigateToStore } = useNavigateToStore();
  const navigation = useTovoNavigation();
  const openedOn = useConst(() => getPageViewUuid());

  const { send } = useActions(() => ({
    /** For a press that leads to the reasons for the action. */
    reportPress(action: keyof typeof interactions) {
      if (!item) return;
      reportActionInteraction({ interaction: interactions[action], itemId: item.id, itemType: item.type });
    },
    async hide(reason: UserRecommendationHideReason) {
      dismiss();
      if (!item) return;
      if (!(await actions.hide({ id: item.id, type: item.type, reason }))) return showErrorWithNetworkCheck();
      showFeedback(t("Feed.RecommendationFeedback.Hidden"));
      onActionComplete?.();
      const isOnSamePage = getPageViewUuid() === openedOn;
      if (shouldNavigateBack(contextualSource) && isOnSamePage && navigation.canGoBack()) navigation.goBack();
    },
    async unhide() {
      dismiss();
      if (!item) return;
      const isAccepted = await actions.unhide({ id: item.id, type: item.type });
      if (!isAccepted) showErrorWithNetworkCheck();
    },
    /** The sheet stays when it fails, with what the user has written. */
    async report(reason: UserContentReportReason, details: string) {
      if (!item) return;
      const report = { id: item.id, type: item.type, reason, details: details || undefined };
      if (!(await actions.report(report))) return showErrorWithNetworkCheck();
      dismiss();
      showFeedback(t("Feed.RecommendationFeedback.Reported"));
      onActionComplete?.();
    },
    visitStore(rezeId: string) {
      dismiss();
      navigateToStore({ source: getPageType(), params: { rezeId } });
    },
  }));
  return { data, send };
}

export const FeedbackFlowContext = createContext<ReturnType<typeof useFeedbackFlow> | null>(null);

export function useFeedback() {
  const flow = useContext(FeedbackFlowContext);
  if (!flow) throw new Error("Only the routes of the feedback sheet can use this");
  return flow;
}
