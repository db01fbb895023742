import { UserRecommendationContentType } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { getHideAction, getReportAction } from "@/features/feedback/labels";
import { FeedbackAction } from "@/features/feedback/sheetData";
import type { ListSheetRow } from "@/shared/components/sheets/ListSheetRows";
import { useFeedback } from "./feedbackFlow";
import { OptionsPage } from "./OptionsPage";
import { useAskForReasons } from "./useAskForReasons";

/** What else the user can do with the item. */
export function MoreOptionsSheet() {
  const { data, send } = useFeedback();
  const askForReasons = useAskForReasons();
  if (!data.item) return null;
  const { id, type } = data.item;

  const rows: ListSheetRow[] = [];
  if (type === UserRecommendationContentType.REZE) {
    rows.push({
      iconName: "reze",
      text: t("MerchantCard.DefaultBadge"),
      onPress: () => send.visitStore(id),
    });
  }
  if (data.action !== FeedbackAction.UNHIDE) {
    rows.push(getHideAction(type, () => askForReasons(FeedbackAction.HIDE)));
  }
  rows.push(getReportAction(type, () => askForReasons(FeedbackAction.REPORT)));
  return <OptionsPage title={t("Feed.RecommendationFeedback.MoreOptions")} rows={rows} />;
}
