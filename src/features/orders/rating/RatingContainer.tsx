import { useEffect, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { log } from "@/observability/metrics";
import { openInOtherApp } from "@/platform/otherApps";
import { requestInAppStoreReview, reviewAsker } from "@/platform/storeReview";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useModal } from "@/shared/components/modal/useModal";
import { AndroidRatingModal } from "./AndroidRatingModal";
import { type ScreenState, useShouldRequestRateTheApp } from "./useShouldRequestRateTheApp";

interface Props extends ScreenState {
  page: PageType;
  /** How long the user looks at the page in peace, in milliseconds. */
  delay?: number;
  /** What the screen itself makes it depend on. */
  enabled: boolean;
  rezeName?: string | null;
}

/** Asks the user to rate the app once in a while, when a delivery has gone well. Draws nothing in its place. */
export function RatingContainer(props: Props) {
  switch (reviewAsker()) {
    case "phone":
      return <IOSRatingContainer {...props} />;
    case "app":
      return <AndroidRatingContainer {...props} />;
    default:
      return null;
  }
}

function IOSRatingContainer({ page, ...props }: Props) {
  const { reportEvent } = useQuillet();
  useRatingMoment(props, (finish) => {
    void requestInAppStoreReview();
    finish();
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.IOSInAppStoreReviewRequested,
      pageType: page,
    });
  });
  return null;
}

function AndroidRatingContainer({ page, rezeName, ...props }: Props) {
  const { reportEvent } = useQuillet();
  const showModal = useModal();
  const openInAppLink = useOpenInAppLink();
  const report = (interactionType: InteractionType) =>
    reportEvent({ type: "interaction", interactionType, pageType: page });

  useRatingMoment(props, (finish) => {
    let hasAnswered = false;
    const answer = (interactionType: InteractionType) => {
      hasAnswered = true;
      finish();
      produceEventBusEvent("finished_rating_app");
      report(interactionType);
    };
    const openHelp = () => void openInAppLink(EXTERNAL_LINKS.HELP_CENTER);
    showModal(
      (dismiss) => {
        const closing = (act: () => void) => () => {
          // A second press while the question leaves.
          if (hasAnswered) return;
          dismiss();
          act();
        };
        return (
          <AndroidRatingModal
            rezeName={rezeName}
            onRateNow={closing(() => {
              answer(InteractionType.LeaveAppReview);
              const reviewUrl = EXTERNAL_LINKS.APP_REVIEW;
              openInOtherApp(reviewUrl).catch((error) =>
                log(error, { info: "Android rating container error", reviewUrl, page }),
              );
            })}
            onGiveFeedback={closing(() => {
              answer(InteractionType.GiveFeedbackAppReview);
              openHelp();
            })}
            onGetHelp={closing(() => {
              answer(InteractionType.HelpAndSupportAppReview);
              openHelp();
            })}
            onDismiss={dismiss}
          />
        );
      },
      {
        containerStyle: { justifyContent: "center" },
        animationType: "fadeAndSlide",
        onDismiss() {
          if (hasAnswered) return;
          finish();
          report(InteractionType.DismissAppReview);
        },
      },
    );
    report(InteractionType.ShownAppReview);
  });
  return null;
}

/** Runs `ask` when everything has been right for a while. Until `finish` was called it isn't run again. */
function useRatingMoment(
  { delay = 0, enabled, networkStatus, ready }: Omit<Props, "page">,
  ask: (finish: () => void) => void,
) {
  const { meetsRequirements, setFinishedWithRating } = useShouldRequestRateTheApp({ networkStatus, ready });
  // The order's page lies below that of its package, and both ask.
  const isFocused = useIsScreenFocused();
  const isAsking = useRef(false);
  const { send } = useActions(() => ({
    ask() {
      if (isAsking.current) return;
      isAsking.current = true;
      ask(() => {
        isAsking.current = false;
        setFinishedWithRating();
      });
    },
  }));
  const isDue = enabled && meetsRequirements && isFocused;
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(send.ask, delay);
    return () => clearTimeout(timer);
  }, [isDue, delay, send]);
}
