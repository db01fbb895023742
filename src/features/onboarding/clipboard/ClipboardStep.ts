import { UserOnboardingStepEnum, UserOnboardingStepResultEnum } from "@app/schema";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { sleep } from "@/core/lib/sleep";
import { takeLinkedBuyerToken } from "@/core/linkedBuyerToken";
import { clipboard } from "@/platform/clipboard";
import { bySkipping, type OnboardingRoute, type StepComponentProps } from "../flow/step";
import { useStepSetup } from "../flow/useStepSetup";
import { useFindOrder } from "./useFindOrder";

/** What the steps have for their screens. */
export interface ClipboardProps {
  message: "searching" | "found";
  orderImageUrl?: string;
  onSkip: () => void;
  /** The user has seen what was found. */
  onSeen: () => void;
}

interface Options {
  completedStepName: UserOnboardingStepEnum;
  screen: OnboardingRoute;
  pageType: PageType;
}

const { FAILURE, SKIPPED } = UserOnboardingStepResultEnum;

/** The user can read what the app is doing. */
const SHORTEST_SEARCH = 1500;
/** The order that is found later comes into the app all the same. */
const LONGEST_SEARCH = 10_000;
/** A film can get stuck. */
const LONGEST_SHOW = 10_000;

/** Looks for an order of which the user has copied the code, or followed the link. */
function useClipboardStep(
  { onCompleteStep, onStepReady, navigateTo, buttonsDisabled, setButtonsDisabled }: StepComponentProps,
  { completedStepName, screen, pageType }: Options,
) {
  const [found, setFound] = useState<{ imageUrl?: string }>();
  const findOrder = useFindOrder(pageType);

  const complete = (result?: UserOnboardingStepResultEnum) =>
    onCompleteStep({ completedStepName, result, ospOrderPresent: !result, showLoading: false });

  const props: ClipboardProps = {
    message: found ? "found" : "searching",
    orderImageUrl: found?.imageUrl,
    onSkip() {
      if (buttonsDisabled) return;
      setButtonsDisabled(true);
      void onCompleteStep({ completedStepName, ...bySkipping });
    },
    onSeen: () => void complete(),
  };
  async function search() {
    const linked = await takeLinkedBuyerToken();
    // Most users have nothing to wait for, and see nothing of this step.
    if (!linked && !(await clipboard.hasText().catch(() => false))) {
      findOrder(linked).catch(bugsnag.warn);
      return complete(SKIPPED);
    }
    navigateTo(screen, "navigate");
    onStepReady();
    const searching = Promise.all([
      // The phone may ask its user whether the app may look, and they may say no.
      findOrder(linked).catch(() => undefined),
      sleep(SHORTEST_SEARCH),
    ]);
    const [order] = (await Promise.race([searching, sleep(LONGEST_SEARCH)])) ?? [];
    if (!order) return complete(SKIPPED);
    if (!order.orderId) return complete(FAILURE);
    setFound({ imageUrl: order.orderImageUrl });
    await sleep(LONGEST_SHOW);
    return complete();
  }

  useStepSetup({ ...props, lazyLoading: true, onStart: search });
}

export function ClipboardStep(props: StepComponentProps) {
  useClipboardStep(props, {
    completedStepName: UserOnboardingStepEnum.CLIPBOARD,
    screen: "SmartOnboarding.Clipboard",
    pageType: PageType.SmartOnboardingClipboard,
  });
  return null;
}

export function ClipboardBrandUpliftStep(props: StepComponentProps) {
  useClipboardStep(props, {
    completedStepName: UserOnboardingStepEnum.CLIPBOARD_BRAND_UPLIFT,
    screen: "SmartOnboarding.ClipboardBrandUplift",
    pageType: PageType.SmartOnboardingClipboardBrandUplift,
  });
  return null;
}
