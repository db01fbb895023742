import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { SharedStack } from "@/navigation/stacks/SharedStack";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";

const ownScreens: readonly StackScreen[] = [
  {
    name: "Onboarding.GenderPreferences",
    getComponent: lazyScreen(() => import("./GenderPreferencesScreen"), "GenderPreferencesScreen"),
    initialParams: { pageType: PageType.GenderPreferences, autoReportPageView: true },
  },
];

/** What users are asked for once they are past the onboarding. */
export const OnboardingNavigator = () => (
  <SharedStack ownScreens={ownScreens} screenOptions={useDefaultStackScreenOptions()} />
);
