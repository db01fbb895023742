import type { UserOnboardingEntryPointEnum } from "@app/schema";
import { useRoute } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useStartSmartOnboarding } from "../flow/useStartSmartOnboarding";
import { SmartSplashView } from "../splash/SmartSplashView";

interface Params {
  /** Where in the app the user has come from. */
  onboardingEntryPoint?: UserOnboardingEntryPointEnum;
}

/** What the start showed stays until the first step has its screen. */
export function StartScreen() {
  const { onboardingEntryPoint } = (useRoute().params ?? {}) as Params;
  useStartSmartOnboarding(onboardingEntryPoint);
  return (
    <BaseLayout screenName={PageType.SmartOnboardingSplash} renderAfterInteraction={false}>
      <SmartSplashView isPlaying={false} />
    </BaseLayout>
  );
}
