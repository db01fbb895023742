import type { UserOnboardingStepEnum } from "@app/schema";
import type { ComponentType } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { GetStartedStep } from "../get-started/GetStartedStep";
import { StartScreen } from "../get-started/StartScreen";
import { StartStep } from "../get-started/StartStep";
import { SmartSplashView } from "../splash/SmartSplashView";
import type { OnboardingRoute, StepComponentProps } from "./step";

// The steps and their screens, each list in alphabetical order. Only the host imports this file.

/** The server is told of a step that isn't here, and names another. */
// TODO(onboarding): the other steps.
export const stepMap: { [step in UserOnboardingStepEnum]?: ComponentType<StepComponentProps> } = {
  GET_STARTED: GetStartedStep,
  START: StartStep,
};

const page = (pageType: PageType) => ({ pageType, autoReportPageView: true });

export const stepScreens: readonly (StackScreen & { name: OnboardingRoute })[] = [
  // The first one to show stands first.
  {
    name: "SmartOnboarding.Start",
    getComponent: () => StartScreen,
    initialParams: page(PageType.SmartOnboardingSplash),
  },
  {
    name: "SmartOnboarding.GetStarted",
    getComponent: lazyScreen(
      () => import("../get-started/GetStartedScreen"),
      "GetStartedScreen",
      // What shows already.
      <SmartSplashView isPlaying={false} />,
    ),
    initialParams: page(PageType.SmartOnboardingGetStarted),
  },
];
