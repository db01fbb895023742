import { useState } from "react";
import { getWebviewUserAgent, UserAgentSurface } from "@/analytics/payload/userAgent";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { RetriablePage } from "@/shared/components/error-views/RetriablePage";
import { Header } from "@/shared/components/header/Header";

/** The page on which people from support answer. */
export function SupportChatScreen() {
  const { goBack } = useTovoNavigation();
  const [isLoaded, setLoaded] = useState(false);
  const close = {
    icon: "cross",
    accessibilityLabel: t("Account.AccountSupport.CloseChat"),
    onPress: goBack,
  } as const;
  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([isLoaded])}>
      <Box flex={1} backgroundColor="bg-fill">
        <Header modal backgroundColor="bg-fill" left={[close]} />
        <RetriablePage
          source={{ uri: EXTERNAL_LINKS.TOVO_APP_HCA_WEBVIEW }}
          applicationName={getWebviewUserAgent({ surface: UserAgentSurface.Support })}
          onLoad={() => setLoaded(true)}
        />
      </Box>
    </PerformanceMeasureView>
  );
}
