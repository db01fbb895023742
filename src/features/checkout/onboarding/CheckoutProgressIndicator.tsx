import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { type CheckoutStep, getCheckoutOnboardingSteps } from "./checkoutSteps";

/** A bar for each step of the onboarding; those up to the current one are filled. */
export function CheckoutProgressIndicator({ step }: { step: CheckoutStep }) {
  const steps = getCheckoutOnboardingSteps();
  const active = steps.indexOf(step) + 1;
  return (
    <Box
      testID="CheckoutProgressIndicator"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t("Checkout.Progress.A11yLabel", { active, steps: steps.length })}
      aria-valuemin={0}
      aria-valuemax={steps.length}
      aria-valuenow={active}
      pointerEvents="none"
      flexDirection="row"
      justifyContent="center"
      gap="space-4"
      paddingHorizontal="screen-margin"
      paddingBottom="space-8"
    >
      {steps.map((name, index) => (
        <Box
          key={name}
          flex={1}
          height={4}
          borderRadius="radius-4"
          backgroundColor={index < active ? "bg-fill-brand" : "bg-fill-tertiary"}
        />
      ))}
    </Box>
  );
}
