import type { AppEvent } from "@/analytics/events";
import { useQuillet } from "@/analytics/useQuillet";
import type { SmartOnboardingInteraction } from "@/analytics/vocabulary";

type Interaction = Omit<Extract<AppEvent, { type: "interaction" }>, "type" | "interactionType"> & {
  interactionType: SmartOnboardingInteraction;
};

/** What the user does in the onboarding, and what becomes of its steps. */
export function useSmartOnboardingReportInteraction() {
  const { reportEvent } = useQuillet();
  return {
    reportInteraction: (interaction: Interaction) => reportEvent({ type: "interaction", ...interaction }),
  };
}
