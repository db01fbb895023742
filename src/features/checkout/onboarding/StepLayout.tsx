import type { ReactNode, RefObject } from "react";
import { ScrollableLayout, type ScrollableLayoutHandle } from "@/navigation/chrome/ScrollableLayout";
import { RenderPassNameState } from "@/observability/screens/renderPass";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { BottomPinned } from "@/shared/components/layout/BottomPinned";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { Spacing } from "@/shared/components/theme/sizes";
import { type CheckoutStep, pageTypeOfStep } from "./checkoutSteps";

interface Props {
  ref?: RefObject<ScrollableLayoutHandle | null>;
  step: CheckoutStep;
  /** Stays in sight below the content, for a step longer than the screen. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The body of a step with something to enter, under the header that the steps share. */
export const StepLayout = ({ ref, step, footer, children }: Props) => (
  <KeyboardAvoidingView offset={HEADER_HEIGHT_WITH_STATUSBAR}>
    <ScrollableLayout
      ref={ref}
      screenName={pageTypeOfStep[step]}
      performanceMeasureProps={{ interactive: true, renderPassName: RenderPassNameState.networkRender }}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingTop: Spacing["space-24"], gap: Spacing["space-16"] }}
    >
      {children}
    </ScrollableLayout>
    {footer && <BottomPinned>{footer}</BottomPinned>}
  </KeyboardAvoidingView>
);
