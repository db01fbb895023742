import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { MiniAppConsentWrapper } from "../consent/MiniAppConsentWrapper";
import { MiniAppErrorBoundary } from "../frame/MiniAppErrorBoundary";
import { MiniAppFrame } from "../frame/MiniAppFrame";
import { MiniAppSafeAreaProvider } from "../frame/MiniAppSafeAreaProvider";
import { MiniNavigationWrapper } from "../frame/MiniNavigationWrapper";
import { MinisAnimatedContainer } from "../frame/MinisAnimatedContainer";
import { WebViewRefProvider } from "../info-sheet/WebViewRefProvider";
import { RunningMini } from "./RunningMini";

/** The mini in its frame, or what has to be said or asked before it runs. */
export function MiniAppScreen({ onClosed }: { onClosed: () => void }) {
  const { isLoading, miniAppError } = useMiniAppContext(true);
  useFocusEffect(
    useCallback(() => {
      produceEventBusEvent("mini_app_focused");
      return () => produceEventBusEvent("mini_app_blurred");
    }, []),
  );
  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([!isLoading])}>
      <WebViewRefProvider>
        <MinisAnimatedContainer onCloseAnimationEnd={onClosed}>
          <MiniAppFrame>
            {isLoading && <FullscreenSpinner />}
            <MiniNavigationWrapper isLoading={isLoading}>
              <MiniAppConsentWrapper>
                <MiniAppSafeAreaProvider>
                  <MiniAppErrorBoundary error={miniAppError}>
                    <RunningMini />
                  </MiniAppErrorBoundary>
                </MiniAppSafeAreaProvider>
              </MiniAppConsentWrapper>
            </MiniNavigationWrapper>
          </MiniAppFrame>
        </MinisAnimatedContainer>
      </WebViewRefProvider>
    </PerformanceMeasureView>
  );
}
