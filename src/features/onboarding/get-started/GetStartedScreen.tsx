import { PageType } from "@/core/currentPage/pageType";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useDisableButtons } from "../flow/flowState";
import { useStepProps } from "../flow/useStepProps";
import { StartLayout } from "../splash/StartLayout";
import { GetStartedCenter } from "./GetStartedCenter";
import type { GetStartedProps } from "./GetStartedStep";

/** Follows on the splash, whose logo it goes on from. */
export function GetStartedScreen() {
  const { onGetStarted } = useStepProps<GetStartedProps>();
  const { buttonsDisabled } = useDisableButtons();
  return (
    <BaseLayout screenName={PageType.SmartOnboardingGetStarted} renderAfterInteraction={false}>
      <StartLayout isStarting={buttonsDisabled} onStart={() => onGetStarted?.()}>
        <GetStartedCenter />
      </StartLayout>
    </BaseLayout>
  );
}
