import type { UserOnboardingStepEnum } from "@app/schema";
import { timeStats } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";

let fromStepName: UserOnboardingStepEnum | undefined;
let toStepName: UserOnboardingStepEnum | undefined;

/** How long the user waits from the end of one step to the beginning of the next. */
export const onboardingTimeStats = {
  startRecording(from: UserOnboardingStepEnum) {
    fromStepName = from;
    timeStats.startRecording(AcceptedMetric.OnboardingStepLoadTime);
  },
  setToStepName(to: UserOnboardingStepEnum) {
    toStepName = to;
  },
  /** The first step follows none. */
  reportRecording() {
    if (!toStepName) return;
    timeStats.reportRecording(AcceptedMetric.OnboardingStepLoadTime, {
      from_step_name: fromStepName ?? "",
      to_step_name: toStepName,
    });
  },
  reset() {
    fromStepName = undefined;
    toStepName = undefined;
  },
};
