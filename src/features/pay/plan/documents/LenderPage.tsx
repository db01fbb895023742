import { useState } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { StillPage } from "@/platform/webPage";
import { Box } from "@/shared/components/box/Box";
import { Header } from "@/shared/components/header/Header";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";

/** A document of the lender's that covers the app: to be read, and to be closed. */
export function LenderPage({ html }: { html: string }) {
  const { goBack } = useTovoNavigation();
  const [isLoaded, setLoaded] = useState(false);
  const closeButton = {
    icon: "cross",
    accessibilityLabel: t("Header.CloseA11yLabel"),
    onPress: goBack,
  } as const;
  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([isLoaded])}>
      <Box flex={1} backgroundColor="bg-fill">
        <Header modal backgroundColor="bg-fill" right={[closeButton]} />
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
