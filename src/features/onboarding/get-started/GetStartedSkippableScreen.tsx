import { PageType } from "@/core/currentPage/pageType";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { VStack } from "@/shared/components/layout/Stack";
import { useDisableButtons } from "../flow/flowState";
import { skipAction } from "../flow/skipAction";
import { useStepProps } from "../flow/useStepProps";
import { PoweredBy } from "../splash/PoweredBy";
import { StartFooter } from "../splash/StartFooter";
import { GetStartedCenter } from "./GetStartedCenter";
import type { GetStartedProps } from "./GetStartedStep";

export function GetStartedSkippableScreen() {
  const { onGetStarted, onSkip } = useStepProps<GetStartedProps>();
  const { buttonsDisabled } = useDisableButtons();
  return (
    <ScrollableLayout
      screenName={PageType.SmartOnboardingGetStartedSkippable}
      renderAfterInteraction={false}
      headerOptions={{
        headerTitleComponent: <PoweredBy />,
        rightActions: [skipAction(onSkip)],
      }}
    >
      <VStack flexGrow={1} alignItems="center" justifyContent="center" marginBottom="space-16">
        <GetStartedCenter />
      </VStack>
      <StartFooter isStarting={buttonsDisabled} onStart={() => onGetStarted?.()} />
    </ScrollableLayout>
  );
}
