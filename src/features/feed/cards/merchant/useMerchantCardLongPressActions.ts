import { UserRecommendationContentType } from "@app/schema";
import { useMemo } from "react";
import { InteractionType } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { SpotlightAction } from "@/features/feed/cards/spotlight/spotlightContext";
import type { Reze } from "@/features/feed/serverTypes";
import { feedbackLabel } from "@/features/feedback/labels";
import { FeedbackAction, feedbackItemOf } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";
import { useReportActionInteraction } from "@/features/feedback/useReportActionInteraction";
import { useToast } from "@/shared/components/toast/useToast";
import { useFollowReze } from "@/shop/store/follow/useFollowReze";
import { useReportFollow } from "@/shop/store/follow/useReportFollow";

interface Options {
  reze: Reze;
  /** The section or module that the card is in, for the reports. */
  sectionId?: string;
}

/** What a long press on a store's card offers. */
export function useMerchantCardLongPressActions({ reze, sectionId }: Options) {
  const { showSheet } = useFeedbackSheet();
  const { reportActionInteraction } = useReportActionInteraction();
  const { showErrorWithNetworkCheck } = useToast();
  const { getPageViewUuid } = useCurrentPageData();
  const { localIsFollowing, toggleFollow } = useFollowReze({
    id: reze.id,
    rezeImage: reze.visualTheme?.logoImage,
    followedByMe: reze.followedByMe,
    onFollowStatusChange: useReportFollow(sectionId),
  });

  const { send } = useActions(() => ({
    toggleFollow() {
      toggleFollow().catch(() => showErrorWithNetworkCheck());
    },
    giveFeedback(action: FeedbackAction, interaction: InteractionType) {
      reportActionInteraction({ interaction, itemId: reze.id, itemType: UserRecommendationContentType.REZE });
      showSheet({
        initialRoute: "FeedbackReasonsSheet",
        data: {
          item: feedbackItemOf(reze),
          action,
          sourcePageViewUuid: getPageViewUuid(),
        },
      });
    },
  }));

  const longPressActions = useMemo(
    (): SpotlightAction[] => [
      localIsFollowing
        ? {
            icon: "cross-circle",
            text: t("MerchantCard.LongPressAction.Unfollow"),
            onPress: send.toggleFollow,
          }
        : { icon: "add-circle", text: t("MerchantCard.LongPressAction.Follow"), onPress: send.toggleFollow },
      {
        icon: "thumbs-down",
        text: feedbackLabel(UserRecommendationContentType.REZE, FeedbackAction.HIDE),
        onPress: () => send.giveFeedback(FeedbackAction.HIDE, InteractionType.FeedbackSheetNotInterested),
      },
      {
        icon: "exclamation-circle",
        text: feedbackLabel(UserRecommendationContentType.REZE, FeedbackAction.REPORT),
        color: "text-critical",
        onPress: () => send.giveFeedback(FeedbackAction.REPORT, InteractionType.FeedbackSheetReport),
      },
    ],
    [localIsFollowing, send],
  );
  return { longPressActions };
}
