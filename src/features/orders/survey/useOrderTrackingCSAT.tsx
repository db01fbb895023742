import { createRef, useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { FeedbackSheet, type FeedbackSheetHandle } from "./FeedbackSheet";
import { RatingSheet } from "./RatingSheet";
import { useOrderTrackingCSATVisibility } from "./useOrderTrackingCSATVisibility";

/** How long the user looks at the page in peace. */
const DELAY = 2000;

/** Asks a user whom the server has chosen how tracking works for them: once in a while, and once a screen. */
export function useOrderTrackingCSAT(customerSatisfactionSurveyId: string, userSampled: boolean) {
  const { orderTrackingCSATVisibilityStatus, markCSATSurveyAsVisible } = useOrderTrackingCSATVisibility();
  const isFocused = useIsScreenFocused();
  const showSheet = useSheet();
  const { showInfo } = useToast();
  const { reportEvent } = useQuillet();
  const wasShown = useRef(false);

  const dismissed = () => reportEvent({ type: "csat_survey_dismissed", customerSatisfactionSurveyId });
  const thank = () => showInfo(t("OrderTrackingCSAT.ThanksToast"));

  const askForReasons = () => {
    const feedback = createRef<FeedbackSheetHandle>();
    let isSent = false;
    showSheet(() => <FeedbackSheet ref={feedback} />, {
      avoidKeyboard: true,
      header: {},
      footer: {
        primaryButton: {
          text: t("OrderTrackingCSAT.FeedbackSheet.SendFeedbackButton.Title"),
          accessibilityLabel: t("OrderTrackingCSAT.FeedbackSheet.SendFeedbackButton.A11yLabel"),
          dismissModalOnPress: true,
          onPress() {
            isSent = true;
            thank();
            const { categories, body } = feedback.current?.getData() ?? { categories: [] };
            reportEvent({
              type: "csat_survey_feedback_submitted",
              customerSatisfactionSurveyId,
              categories,
              body,
            });
          },
        },
      },
      onDismiss() {
        if (!isSent) dismissed();
      },
    });
  };

  const { send } = useActions(() => ({
    ask() {
      wasShown.current = true;
      let rating: 1 | -1 | undefined;
      const rate = (given: 1 | -1, dismiss: () => void) => {
        // A second press while the sheet goes.
        if (rating) return;
        // The sheet asks for it when it has gone.
        rating = given;
        dismiss();
        if (given === 1) thank();
        reportEvent({ type: "csat_survey_rating_submitted", customerSatisfactionSurveyId, rating });
      };
      showSheet(
        (dismiss) => (
          <RatingSheet onThumbsDown={() => rate(-1, dismiss)} onThumbsUp={() => rate(1, dismiss)} />
        ),
        {
          header: {},
          onDismiss() {
            if (rating === -1) askForReasons();
            else if (!rating) dismissed();
          },
        },
      );
      reportEvent({ type: "csat_survey_presented", customerSatisfactionSurveyId });
      markCSATSurveyAsVisible();
    },
  }));

  const isDue = orderTrackingCSATVisibilityStatus === "show" && userSampled && isFocused;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another survey waits anew.
  useEffect(() => {
    if (!isDue || wasShown.current) return;
    const timer = setTimeout(send.ask, DELAY);
    return () => clearTimeout(timer);
  }, [isDue, customerSatisfactionSurveyId, send]);
}
