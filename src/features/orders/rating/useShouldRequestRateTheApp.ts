import { NetworkStatus } from "@apollo/client";
import { DateSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useOrderTrackingCSATSampling } from "@/features/orders/survey/useOrderTrackingCSATSampling";
import { reviewAsker } from "@/platform/storeReview";
import { nextDateToShowRating, shouldRateApp, shouldRateAppViaNativePrompt } from "./ratingRules";

export interface ScreenState {
  /** Of the screen's own query. */
  networkStatus?: NetworkStatus;
  /** For screens that don't know it. */
  ready?: boolean;
}

/** Whether the user may be asked to rate the app. Who gets the survey on tracking isn't asked that as well. */
export function useShouldRequestRateTheApp({ networkStatus, ready = false }: ScreenState) {
  const [earliest, setEarliest] = usePersistedState("earliestDateToShowNextRating", {
    serializer: DateSerializer,
  });
  const [confettiSeen, setConfettiSeen] = usePersistedState("confettiSeenSinceLastRating", {
    defaultValue: 0,
  });
  const [lastDelivered] = usePersistedState<number>("lastDeliveredTrackerDate");
  const isKnown = earliest !== undefined && confettiSeen !== undefined && lastDelivered !== undefined;
  const isEligible =
    isKnown &&
    (reviewAsker() === "phone"
      ? shouldRateAppViaNativePrompt(earliest)
      : shouldRateApp(earliest, confettiSeen, lastDelivered));
  const isReady = networkStatus === undefined ? ready : networkStatus === NetworkStatus.ready;
  const { orderTrackingCSATUserSamplingStatus } = useOrderTrackingCSATSampling({
    skip: !isReady || !isEligible,
  });
  return {
    meetsRequirements: isEligible && orderTrackingCSATUserSamplingStatus === "not_sampled",
    setFinishedWithRating() {
      setEarliest(nextDateToShowRating(new Date()));
      setConfettiSeen(0);
    },
  };
}
