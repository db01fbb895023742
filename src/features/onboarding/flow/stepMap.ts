import type { UserOnboardingStepEnum } from "@app/schema";
import type { ComponentType } from "react";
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
import { StartStep } from "../get-started/StartStep";
import { AutomationWithEmailVerificationStep } from "../sign-in/AutomationWithEmailVerificationStep";
import { PasskeysBrandUpliftStep, PasskeysStep } from "../sign-in/PasskeysStep";
import { WebSignInStep } from "../sign-in/WebSignInStep";
import type { StepComponentProps } from "./step";

/** In alphabetical order. The server is told of a step that isn't here, and names another. */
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
