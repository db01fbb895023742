import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

/** Known users never see it. For new ones the start fetches its file while it signs them in as guests. */
export const getSmartOnboarding: StackScreen["getComponent"] = lazyScreen(
  () => import("@/features/onboarding/flow/SmartOnboardingNavigator"),
  "SmartOnboardingNavigator",
);
