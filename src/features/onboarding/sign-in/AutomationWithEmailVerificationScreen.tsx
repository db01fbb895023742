import { PageType } from "@/core/currentPage/pageType";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { skipAction } from "../flow/skipAction";
import { useStepProps } from "../flow/useStepProps";
import type { AutomationProps } from "./AutomationWithEmailVerificationStep";
import { AutomationWithEmailVerificationView } from "./AutomationWithEmailVerificationView";

export function AutomationWithEmailVerificationScreen() {
  const step = useStepProps<AutomationProps>();
  return (
    <ScrollableLayout
      screenName={PageType.SmartOnboardingAutomationWithEmailVerification}
      renderAfterInteraction={false}
      headerOptions={{
        title: "",
        rightActions: [skipAction(step.onSkip)],
      }}
    >
      <AutomationWithEmailVerificationView {...step} />
    </ScrollableLayout>
  );
}
