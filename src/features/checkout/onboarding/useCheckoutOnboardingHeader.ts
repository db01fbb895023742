import { type RouteProp, useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { type CheckoutStep, type OnboardingScreens, pageTypeOfStep } from "./checkoutSteps";
import { useOnboardingContext } from "./OnboardingContext";
import { useCheckoutScreenLeftButton } from "./useCheckoutScreenLeftButton";

interface Options {
  step: CheckoutStep;
  /** Decides whether and when `exit` runs. */
  onLeftPress?: (exit: () => void) => void;
}

/** Called by each step's screen: names the step and its way back in the header that they share. */
export function useCheckoutOnboardingHeader({ step, onLeftPress }: Options) {
  const { updatePayload } = useOnboardingContext();
  const { brokerId, checkout, referrer } = useRoute<RouteProp<OnboardingScreens>>().params;
  const { onPress } = useCheckoutScreenLeftButton({
    backBehavior: step === "ReviewAndPay" ? "dismiss" : "back",
    pageType: pageTypeOfStep[step],
    brokerId,
    checkout,
    referrer,
    onPress: onLeftPress,
  });
  useFocusEffect(
    useCallback(() => updatePayload?.({ onBackPress: onPress, step }), [updatePayload, onPress, step]),
  );
}
