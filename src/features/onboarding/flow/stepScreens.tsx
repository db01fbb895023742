import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { StartScreen } from "../get-started/StartScreen";
import { SmartSplashView } from "../splash/SmartSplashView";
import type { OnboardingRoute } from "./step";

const page = (pageType: PageType) => ({ pageType, autoReportPageView: true });

/** The steps' screens, in alphabetical order. */
export const stepScreens: readonly (StackScreen & { name: OnboardingRoute })[] = [
  // The first one to show stands first.
  {
    name: "SmartOnboarding.Start",
    getComponent: () => StartScreen,
    initialParams: page(PageType.SmartOnboardingSplash),
  },
  {
    name: "SmartOnboarding.AutomationWithEmailVerification",
    getComponent: lazyScreen(
      () => import("../sign-in/AutomationWithEmailVerificationScreen"),
      "AutomationWithEmailVerificationScreen",
    ),
    initialParams: page(PageType.SmartOnboardingAutomationWithEmailVerification),
  },
  {
    name: "SmartOnboarding.Clipboard",
    getComponent: lazyScreen(() => import("../clipboard/ClipboardScreen"), "ClipboardScreen"),
    initialParams: page(PageType.SmartOnboardingClipboard),
  },
  {
    name: "SmartOnboarding.ClipboardBrandUplift",
    getComponent: lazyScreen(
      () => import("../clipboard/ClipboardBrandUpliftScreen"),
      "ClipboardBrandUpliftScreen",
    ),
    initialParams: page(PageType.SmartOnboardingClipboardBrandUplift),
  },
  {
    name: "SmartOnboarding.ConnectGoogle",
    getComponent: lazyScreen(() => import("../connect/ConnectMailboxScreens"), "ConnectGoogleScreen"),
    initialParams: page(PageType.SmartOnboardingConnectGmail),
  },
  {
    name: "SmartOnboarding.ConnectOutlook",
    getComponent: lazyScreen(() => import("../connect/ConnectMailboxScreens"), "ConnectOutlookScreen"),
    initialParams: page(PageType.SmartOnboardingConnectOutlook),
  },
  {
    name: "SmartOnboarding.ConnectSourceBrandUplift",
    getComponent: lazyScreen(
      () => import("../connect/ConnectSourceBrandUpliftScreen"),
      "ConnectSourceBrandUpliftScreen",
    ),
    initialParams: page(PageType.SmartOnboardingConnectSourceBrandUplift),
  },
  {
    name: "SmartOnboarding.EnablePushBrandUplift",
    getComponent: lazyScreen(
      () => import("../enable-push/EnablePushBrandUpliftScreen"),
      "EnablePushBrandUpliftScreen",
    ),
    initialParams: page(PageType.SmartOnboardingEnablePushWithOrder),
  },
  {
    name: "SmartOnboarding.EnablePushWithOrder",
    getComponent: lazyScreen(
      () => import("../enable-push/EnablePushWithOrderScreen"),
      "EnablePushWithOrderScreen",
    ),
    initialParams: page(PageType.SmartOnboardingEnablePushWithOrder),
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
  {
    name: "SmartOnboarding.GetStartedBrandUplift",
    getComponent: lazyScreen(
      () => import("../get-started/GetStartedBrandUpliftScreen"),
      "GetStartedBrandUpliftScreen",
    ),
    initialParams: page(PageType.SmartOnboardingGetStartedBrandUplift),
  },
  {
    name: "SmartOnboarding.GetStartedSkippable",
    getComponent: lazyScreen(
      () => import("../get-started/GetStartedSkippableScreen"),
      "GetStartedSkippableScreen",
    ),
    initialParams: page(PageType.SmartOnboardingGetStartedSkippable),
  },
  // Reports know each of these two by the other's name.
  {
    name: "SmartOnboarding.GetStartedVideo",
    getComponent: lazyScreen(() => import("../get-started/GetStartedVideoScreens"), "GetStartedVideoScreen"),
    initialParams: page(PageType.SmartOnboardingGetStartedVideoSkippable),
  },
  {
    name: "SmartOnboarding.GetStartedVideoSkippable",
    getComponent: lazyScreen(
      () => import("../get-started/GetStartedVideoScreens"),
      "GetStartedVideoSkippableScreen",
    ),
    initialParams: page(PageType.SmartOnboardingGetStartedVideo),
  },
];
