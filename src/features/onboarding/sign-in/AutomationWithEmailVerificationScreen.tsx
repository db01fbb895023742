import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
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
        rightActions: [
          {
            label: t("SmartOnboarding.Skip"),
            accessibilityLabel: t("SmartOnboarding.Skip"),
            labelVariant: "bodyTitleSmall",
            labelColor: "text",
            onPress: step.onSkip,
          },
        ],
      }}
    >
      <AutomationWithEmailVerificationView {...step} />
    </ScrollableLayout>
  );
}
