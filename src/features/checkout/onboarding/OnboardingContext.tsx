import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from "react";
import type { CheckoutStep } from "./checkoutSteps";

interface OnboardingPayload {
  /** A step has a header of its own for the moment. */
  isHeaderHidden: boolean;
  /** The way back of the step that the user sees. */
  onBackPress: () => void;
  /** Null until the first step is there. */
  step: CheckoutStep | null;
}

interface OnboardingValue extends OnboardingPayload {
  /** Absent outside of the onboarding. */
  updatePayload?: (change: Partial<OnboardingPayload>) => void;
}

export const onboardingContextDefaultPayload: OnboardingPayload = {
  isHeaderHidden: false,
  onBackPress: () => undefined,
  step: null,
};

const OnboardingContext = createContext<OnboardingValue>(onboardingContextDefaultPayload);

/** What the steps tell the header that they share. */
export const useOnboardingContext = () => useContext(OnboardingContext);

export function OnboardingContextProvider({ children }: { children: ReactNode }) {
  const [payload, setPayload] = useState(onboardingContextDefaultPayload);
  const updatePayload = useCallback(
    (change: Partial<OnboardingPayload>) => setPayload((last) => ({ ...last, ...change })),
    [],
  );
  const value = useMemo(() => ({ ...payload, updatePayload }), [payload, updatePayload]);
  return <OnboardingContext value={value}>{children}</OnboardingContext>;
}
