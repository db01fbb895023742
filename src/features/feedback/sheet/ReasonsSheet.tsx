import {
  UserRecommendationHideReason as Hide,
  UserContentReportReason as Report,
  type UserRecommendationContentType,
} from "@app/schema";
import type { StackScreenProps } from "@react-navigation/stack";
import { t } from "@/core/i18n/translator";
import { feedbackLabel } from "@/features/feedback/labels";
import { FeedbackAction } from "@/features/feedback/sheetData";
import { useFeedback } from "./feedbackFlow";
import { OptionsPage } from "./OptionsPage";
import { type FeedbackRoutes, useSheetNavigation } from "./routes";

const hideReasons: Record<UserRecommendationContentType, readonly Hide[]> = {
  PRODUCT: [Hide.DISLIKE_CATEGORY, Hide.DISLIKE_MERCHANT, Hide.EXPENSIVE, Hide.GENERIC],
  REZE: [Hide.DISLIKE_CATEGORY, Hide.DISLIKE_MERCHANT, Hide.EXPENSIVE, Hide.GENERIC],
  PRODUCT_LIST: [Hide.DISLIKE_CATEGORY, Hide.DISLIKE_USER, Hide.GENERIC],
  MINIS_CONTENT: [Hide.DISLIKE_CATEGORY, Hide.DISLIKE_MERCHANT, Hide.GENERIC],
};

const offences = [Report.ILLICIT, Report.HATEFUL_OFFENSIVE, Report.MATURE, Report.VIOLENT];
const reportReasons: Record<UserRecommendationContentType, readonly Report[]> = {
  PRODUCT: [
    Report.COUNTERFEIT,
    Report.WRONG_INFO,
    Report.MISSING_INFO,
    Report.MISLEADING_OTHER,
    ...offences,
    Report.OTHER,
  ],
  REZE: [Report.COUNTERFEIT, Report.MISLEADING_OTHER, ...offences, Report.OTHER],
  PRODUCT_LIST: [...offences, Report.INAPPROPRIATE_OTHER, Report.OTHER],
  MINIS_CONTENT: [Report.MISLEADING_OTHER, ...offences, Report.INAPPROPRIATE_OTHER, Report.OTHER],
};

/** Asks why, and for something hidden whether to show it again. */
export function ReasonsSheet({ route }: StackScreenProps<FeedbackRoutes, "FeedbackReasonsSheet">) {
  const { data, send } = useFeedback();
  const { navigate } = useSheetNavigation();
  if (!data.item) return null;
  const { type } = data.item;

  switch (route.params?.action ?? data.action) {
    case FeedbackAction.REPORT:
      return (
        <OptionsPage
          title={t("Feed.RecommendationFeedback.ReportTitle")}
          rows={reportReasons[type].map((reason) => ({
            text: t(`Feed.RecommendationFeedback.ReportReason.${reason}`),
            onPress: () => navigate("ContentReportNonEUDetailsSheet", { reason }),
          }))}
        />
      );
    case FeedbackAction.UNHIDE:
      return (
        <OptionsPage
          title={t("Feed.RecommendationFeedback.UnhideTitle")}
          rows={[
            { iconName: "show", text: feedbackLabel(type, "UNHIDE"), onPress: send.unhide },
            {
              iconName: "overflow",
              text: t("Feed.RecommendationFeedback.MoreOptions"),
              onPress: () => navigate("MoreOptionsSheet"),
            },
          ]}
        />
      );
    default:
      return (
        <OptionsPage
          title={t("Feed.RecommendationFeedback.HideTitle")}
          rows={hideReasons[type].map((reason) => ({
            text: t(`Feed.RecommendationFeedback.HideReason.${reason}`),
            onPress: () => void send.hide(reason),
          }))}
        />
      );
  }
}
