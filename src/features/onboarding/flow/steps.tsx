import type { UserOnboardingStepEnum } from "@app/schema";
import type { ComponentType } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { ClipboardBrandUpliftStep, ClipboardStep } from "../clipboard/ClipboardStep";
import { ConnectGoogleStep, ConnectOutlookStep } from "../connect/ConnectMailboxStep";
import {
  ConnectGoogleBrandUpliftStep,
  ConnectOutlookBrandUpliftStep,
  ConnectSourceBrandUpliftStep,
} from "../connect/ConnectSourceBrandUpliftStep";
import { EnablePushBrandUpliftStep, EnablePushWithOrderStep } from "../enable-push/EnablePushStep";
import { GetStartedBrandUpliftStep } from "../get-started/GetStartedBrandUpliftStep";
import { GetStartedStep } from "../get-started/GetStartedStep";
import { StartScreen } from "../get-started/StartScreen";
import { StartStep } from "../get-started/StartStep";
import { AutomationWithEmailVerificationStep } from "../sign-in/AutomationWithEmailVerificationStep";
import { PasskeysBrandUpliftStep, PasskeysStep } from "../sign-in/PasskeysStep";
import { WebSignInStep } from "../sign-in/WebSignInStep";
import { SmartSplashView } from "../splash/SmartSplashView";
import type { OnboardingRoute, StepComponentProps } from "./step";

// The steps and their screens, each list in alphabetical order. Only the host imports this file.

/** The server is told of a step that isn't here, and names another. */
export const stepMap: { [step in UserOnboardingStepEnum]?: ComponentType<StepComponentProps> } = {
  AUTOMATION_WITH_EMAIL_VERIFICATION: AutomationWithEmailVerificationStep,
  CLIPBOARD: ClipboardStep,
  CLIPBOARD_BRAND_UPLIFT: ClipboardBrandUpliftStep,
  CONNECT_GOOGLE: ConnectGoogleStep,
  CONNECT_GOOGLE_BRAND_UPLIFT: ConnectGoogleBrandUpliftStep,
  CONNECT_OUTLOOK: ConnectOutlookStep,
  CONNECT_OUTLOOK_BRAND_UPLIFT: ConnectOutlookBrandUpliftStep,
  CONNECT_SOURCE_BRAND_UPLIFT: ConnectSourceBrandUpliftStep,
  ENABLE_PUSH_BRAND_UPLIFT: EnablePushBrandUpliftStep,
  ENABLE_PUSH_WITH_ORDER: EnablePushWithOrderStep,
  GET_STARTED: GetStartedStep,
  GET_STARTED_BRAND_UPLIFT: GetStartedBrandUpliftStep,
  PASSKEYS: PasskeysStep,
  PASSKEYS_BRAND_UPLIFT: PasskeysBrandUpliftStep,
  START: StartStep,
  WEB_SIGN_IN: WebSignInStep,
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
