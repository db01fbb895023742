import { useState } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { ClosableHeader } from "@/features/pay/ClosableHeader";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { StillPage } from "@/platform/webPage";
import { Box } from "@/shared/components/box/Box";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";

/** A document of the lender's that covers the app: to be read, and to be closed. */
export function LenderPage({ html }: { html: string }) {
  const { goBack } = useTovoNavigation();
  const [isLoaded, setLoaded] = useState(false);
  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([isLoaded])}>
      <Box flex={1} backgroundColor="bg-fill">
        <ClosableHeader onClose={goBack} />
        <Box flex={1} backgroundColor="bg-fill">
          <StillPage
            html={html}
            url="about:blank"
            applicationName={getWebviewUserAgent()}
            onLoad={() => setLoaded(true)}
          />
          {!isLoaded && (
            <Box position="absolute" top={0} bottom={0} left={0} right={0} backgroundColor="bg-fill">
              <FullscreenSpinner />
            </Box>
          )}
        </Box>
      </Box>
    </PerformanceMeasureView>
  );
}
