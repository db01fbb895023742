import { UserRecommendationContentType } from "@app/schema";
import { t } from "@/core/i18n/translator";
import type { Reze } from "@/features/feed/serverTypes";
import { getHideAction, getReportAction } from "@/features/feedback/labels";
import { FeedbackAction } from "@/features/feedback/sheetData";
import type { ListSheetRow } from "@/shared/components/sheets/ListSheetRows";
import { useToast } from "@/shared/components/toast/useToast";
import { useFollowReze } from "@/shop/store/follow/useFollowReze";
import { useReportFollow } from "@/shop/store/follow/useReportFollow";
import { useFeedback } from "./feedbackFlow";
import { OptionsPage } from "./OptionsPage";
import { useSheetNavigation } from "./routes";
import { useAskForReasons } from "./useAskForReasons";

/** The menu of a feed section: of its list if it shows one, else of its store. */
export function SectionMenu() {
  const { reze, productList } = useFeedback().data;
  const feedbackRows = useFeedbackRows();
  if (reze && !productList) return <StoreMenu reze={reze} feedbackRows={feedbackRows} />;
  return (
    <OptionsPage
      title={productList?.name || t("Feed.RecommendationFeedback.MoreOptions")}
      rows={feedbackRows}
    />
  );
}

function StoreMenu({ reze, feedbackRows }: { reze: Reze; feedbackRows: readonly ListSheetRow[] }) {
  const { send } = useFeedback();
  const { dismiss } = useSheetNavigation();
  const { showErrorWithNetworkCheck } = useToast();
  const { localIsFollowing, toggleFollow } = useFollowReze({
    id: reze.id,
    rezeImage: reze.visualTheme?.logoImage,
    followedByMe: reze.followedByMe,
    onFollowStatusChange: useReportFollow("SectionOverflowMenu"),
  });
  const pressFollow = () => {
    dismiss();
    toggleFollow().catch(() => showErrorWithNetworkCheck());
  };

  return (
    <OptionsPage
      title={reze.name || t("Feed.RecommendationFeedback.MoreOptions")}
      rows={[
        localIsFollowing
          ? {
              iconName: "cross-circle",
              text: t("MerchantCard.LongPressAction.Unfollow"),
              onPress: pressFollow,
            }
          : { iconName: "add-circle", text: t("MerchantCard.LongPressAction.Follow"), onPress: pressFollow },
        {
          iconName: "reze",
          text: t("MerchantCard.DefaultBadge"),
          onPress: () => send.visitStore(reze.id),
        },
        ...feedbackRows,
      ]}
    />
  );
}

function useFeedbackRows(): ListSheetRow[] {
  const { item } = useFeedback().data;
  const askForReasons = useAskForReasons();
  if (!item) return [];
  const hide = getHideAction(item.type, () => askForReasons(FeedbackAction.HIDE));
  return [
    item.type === UserRecommendationContentType.PRODUCT_LIST
      ? { ...hide, text: t("Feed.RecommendationFeedback.HideProductList") }
      : hide,
    getReportAction(item.type, () => askForReasons(FeedbackAction.REPORT)),
  ];
}
