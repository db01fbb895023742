import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { CheckoutHeader } from "./CheckoutHeader";
import { getCheckoutStepTitle } from "./checkoutSteps";
import { OnboardingContextProvider, useOnboardingContext } from "./OnboardingContext";
import { leftButtonIcon } from "./useCheckoutScreenLeftButton";

/** Holds the onboarding's stack under the one header of all its steps. */
export const CheckoutOnboardingContainer = ({ children }: { children: ReactNode }) => (
  <OnboardingContextProvider>
    <Box flex={1} backgroundColor="bg-fill">
      <OnboardingHeader />
      <Box flex={1}>{children}</Box>
    </Box>
  </OnboardingContextProvider>
);

function OnboardingHeader() {
  const { isRenderedInMini } = useMiniAppContext();
  const { isHeaderHidden, onBackPress, step } = useOnboardingContext();
  if (!step || isHeaderHidden) return null;
  return (
    <CheckoutHeader
      leftButton={{ ...leftButtonIcon({ backBehavior: "back" }), onPress: onBackPress }}
      modal={isRenderedInMini}
      step={step}
      title={getCheckoutStepTitle(step)}
    />
  );
}
