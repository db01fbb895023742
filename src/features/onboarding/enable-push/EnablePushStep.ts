import {
  UserOnboardingStepEnum,
  UserOnboardingStepReasonEnum,
  UserOnboardingStepResultEnum,
} from "@app/schema";
import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { SmartOnboardingInteraction } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { showAlert } from "@/platform/alert";
import { checkPermissions } from "@/platform/notifications";
import { shouldAskForPushNotifications } from "@/shop/notifications/shouldAskForPushNotifications";
import { useRequestPermissionAndDeviceRegister } from "@/shop/notifications/useRequestPermissionAndDeviceRegister";
import { useLastOrder } from "../buyer-token/useLastOrder";
import { bySkipping, type OnboardingRoute, type StepComponentProps } from "../flow/step";
import { useSmartOnboardingReportInteraction } from "../flow/useSmartOnboardingReportInteraction";
import { useStepSetup } from "../flow/useStepSetup";

/** What the steps have for their screens. */
export interface EnablePushProps {
  onEnable: () => void;
  onSkip: () => void;
  /** Of what the user has bought last. */
  order?: { rezeName?: string; imageUrl?: string };
}

interface Options {
  completedStepName: UserOnboardingStepEnum;
  screen: OnboardingRoute;
}

const notSupported = {
  reason: UserOnboardingStepReasonEnum.NOT_SUPPORTED,
  result: UserOnboardingStepResultEnum.SKIPPED,
};

const mayNotify = async () => (await checkPermissions().catch(() => undefined)) === "authorized";

/** Asks for the permission to notify, where the system can still ask. Whatever the user answers, they go on. */
function useEnablePushStep(
  { onCompleteStep, onStepReady, navigateTo, buttonsDisabled, setButtonsDisabled }: StepComponentProps,
  { completedStepName, screen }: Options,
) {
  const requestPermission = useRequestPermissionAndDeviceRegister();

  const skip = () => {
    setButtonsDisabled(true);
    void onCompleteStep({ completedStepName, ...bySkipping });
  };
  async function enable() {
    if (buttonsDisabled) return;
    setButtonsDisabled(true);
    await requestPermission().catch(bugsnag.warn);
    const pushNotificationsEnabled = await mayNotify();
    const outcome = pushNotificationsEnabled ? undefined : bySkipping;
    await onCompleteStep({ completedStepName, showLoading: false, ...outcome, pushNotificationsEnabled });
  }
  async function start() {
    if (await shouldAskForPushNotifications().catch(() => false)) {
      navigateTo(screen, "navigate");
      onStepReady();
      return;
    }
    const pushNotificationsEnabled = await mayNotify();
    await onCompleteStep({
      completedStepName,
      showLoading: false,
      ...notSupported,
      pushNotificationsEnabled,
    });
  }
  return { enable, skip, start };
}

export function EnablePushBrandUpliftStep(step: StepComponentProps) {
  const { enable, skip, start } = useEnablePushStep(step, {
    completedStepName: UserOnboardingStepEnum.ENABLE_PUSH_BRAND_UPLIFT,
    screen: "SmartOnboarding.EnablePushBrandUplift",
  });
  const props: EnablePushProps = {
    onEnable: () => void enable(),
    onSkip() {
      if (!step.buttonsDisabled) skip();
    },
  };
  useStepSetup({ ...props, lazyLoading: true, onStart: start });
  return null;
}

const alertText = (name: string) => t(`Onboarding.EnablePushNotifications.Alert.${name}`);

/** Shows what the user would hear of, and asks those again who don't want to. */
export function EnablePushWithOrderStep(step: StepComponentProps) {
  const { enable, skip, start } = useEnablePushStep(step, {
    completedStepName: UserOnboardingStepEnum.ENABLE_PUSH_WITH_ORDER,
    screen: "SmartOnboarding.EnablePushWithOrder",
  });
  const [order, setOrder] = useState<EnablePushProps["order"]>();
  const { getLastOrder } = useLastOrder();
  const { reportEvent } = useQuillet();
  const { reportInteraction } = useSmartOnboardingReportInteraction();
  const report = (interactionType: SmartOnboardingInteraction) =>
    reportInteraction({ interactionType, actionType: "tap", actionIntention: "confirm" });

  const props: EnablePushProps = {
    order,
    onEnable: () => void enable(),
    onSkip() {
      if (step.buttonsDisabled) return;
      showAlert({
        title: alertText("Title"),
        message: alertText("Body"),
        buttons: [
          {
            text: alertText("Positive"),
            onPress() {
              report(SmartOnboardingInteraction.AlertEnablePush);
              void enable();
            },
          },
          {
            text: alertText("Negative"),
            style: "destructive",
            onPress() {
              report(SmartOnboardingInteraction.AlertSkipEnablePush);
              reportEvent({
                type: "push_notification_status_change",
                newChoice: "skip",
                previousChoice: "skip",
              });
              skip();
            },
          },
        ],
      });
    },
  };
  useStepSetup({
    ...props,
    lazyLoading: true,
    async onStart() {
      await start();
      setOrder((await getLastOrder()) ?? undefined);
    },
  });
  return null;
}
