import { useState } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { useShownHost } from "@/platform/webPage/useShownHost";
import { Box } from "@/shared/components/box/Box";
import { RetriablePage } from "@/shared/components/error-views/RetriablePage";
import { Header } from "@/shared/components/header/Header";

interface Props {
  route: { params: { externalUrl: string } };
}

/** Where a store takes returns on a site of its own. */
export function RequestExternalReturnScreen({ route: { params } }: Props) {
  const { goBack } = useTovoNavigation();
  const { host, onAddressChange } = useShownHost(params.externalUrl);
  const [isLoaded, setLoaded] = useState(false);
  const closeButton = {
    icon: "cross",
    testID: "REQUEST_EXTERNAL_RETURN_CLOSE_BUTTON",
    accessibilityLabel: t("OrderFirstOrderDetails.CloseButtonA11yLabel"),
    onPress: goBack,
  } as const;
  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([isLoaded])}>
      <Box flex={1} backgroundColor="bg-fill">
        <Header
          modal
          backgroundColor="bg-fill"
          // The page isn't ours, wherever its links lead. The end of a host's name says whose it is.
          title={host}
          ellipsizeMode="head"
          left={[closeButton]}
        />
        <RetriablePage
          testID="REQUEST_EXTERNAL_RETURN_WEBVIEW"
          source={{ uri: params.externalUrl }}
          applicationName={getWebviewUserAgent()}
          onLoad={() => setLoaded(true)}
          onAddressChange={onAddressChange}
        />
      </Box>
    </PerformanceMeasureView>
  );
}
