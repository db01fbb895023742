import { useMemo } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { SpotlightAction } from "@/features/feed/cards/spotlight/spotlightContext";
import type { Reze } from "@/features/feed/serverTypes";
import { FeedbackAction } from "@/features/feedback/sheetData";
import { useFeedbackSheet } from "@/features/feedback/useFeedbackSheet";
import { useFollowReze } from "@/features/store/follow/useFollowReze";
import { useReportFollow } from "@/features/store/follow/useReportFollow";
import { useToast } from "@/shared/components/toast/useToast";
import { feedbackItemOf } from "./feedbackItem";

interface Options {
  reze: Reze;
  /** The section or module that the card is in, for the reports. */
  sectionId?: string;
}

/** What a long press on a store's card offers. */
export function useMerchantCardLongPressActions({ reze, sectionId }: Options) {
  const { showSheet } = useFeedbackSheet();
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
    giveFeedback(action: FeedbackAction) {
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
        text: t("Feed.RecommendationFeedback.HideReze"),
        onPress: () => send.giveFeedback(FeedbackAction.HIDE),
      },
      {
        icon: "exclamation-circle",
        text: t("Feed.RecommendationFeedback.ReportReze"),
        color: "text-critical",
        onPress: () => send.giveFeedback(FeedbackAction.REPORT),
      },
    ],
    [localIsFollowing, send],
  );
  return { longPressActions };
}
