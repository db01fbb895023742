import { useState } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { t } from "@/core/i18n/translator";
import { parseUrl } from "@/core/url";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { LivePage } from "@/platform/webPage/LivePage";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Header } from "@/shared/components/header/Header";

interface Props {
  route: { params: { externalUrl: string } };
}

/** Where a store takes returns on a site of its own. */
export function RequestExternalReturnScreen({ route: { params } }: Props) {
  const { goBack } = useTovoNavigation();
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const [address, setAddress] = useState(params.externalUrl);
  const closeButton = {
    icon: "cross",
    testID: "REQUEST_EXTERNAL_RETURN_CLOSE_BUTTON",
    accessibilityLabel: t("OrderFirstOrderDetails.CloseButtonA11yLabel"),
    onPress: goBack,
  } as const;
  return (
    <Box flex={1} backgroundColor="bg-fill">
      {/* The page isn't ours, wherever its links lead. */}
      <Header modal backgroundColor="bg-fill" title={parseUrl(address).host} left={[closeButton]} />
      {hasFailed ? (
        <QueryErrorView
          refetch={() => {
            setFailed(false);
            setAttempt(attempt + 1);
          }}
        />
      ) : (
        <LivePage
          key={attempt}
          testID="REQUEST_EXTERNAL_RETURN_WEBVIEW"
          source={{ uri: params.externalUrl }}
          applicationName={getWebviewUserAgent()}
          onAddressChange={setAddress}
          onError={() => setFailed(true)}
        />
      )}
    </Box>
  );
}
