import type { UserRecommendationContentType } from "@app/schema";
import { t } from "@/core/i18n/translator";
import type { ListSheetRow } from "@/shared/components/sheets/ListSheetRows";
import type { FeedbackAction } from "./sheetData";

/** Under "Feed.RecommendationFeedback". */
const labels: Record<UserRecommendationContentType, Record<FeedbackAction, string>> = {
  REZE: { HIDE: "HideReze", REPORT: "ReportReze", UNHIDE: "UnhideItem" },
  PRODUCT: { HIDE: "HideItem", REPORT: "ReportItem", UNHIDE: "UnhideItem" },
  MINIS_CONTENT: { HIDE: "HideItem", REPORT: "ReportMinisContent", UNHIDE: "UnhideMinisContent" },
  PRODUCT_LIST: { HIDE: "HideItem", REPORT: "ReportProductList", UNHIDE: "UnhideProductList" },
};

/** What the action is called for content of that type. */
export const feedbackLabel = (type: UserRecommendationContentType, action: FeedbackAction) =>
  t(`Feed.RecommendationFeedback.${labels[type][action]}`);

export const getHideAction = (type: UserRecommendationContentType, onHide: () => void): ListSheetRow => ({
  iconName: "thumbs-down",
  text: feedbackLabel(type, "HIDE"),
  onPress: onHide,
});

export const getReportAction = (type: UserRecommendationContentType, onReport: () => void): ListSheetRow => ({
  iconName: "exclamation-circle",
  iconColor: "text-critical",
  text: feedbackLabel(type, "REPORT"),
  color: "text-critical",
  onPress: onReport,
});
