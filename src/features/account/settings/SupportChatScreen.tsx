import { useState } from "react";
import { getWebviewUserAgent } from "@/analytics/payload/userAgent";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { LivePage } from "@/platform/webPage/LivePage";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Header } from "@/shared/components/header/Header";

/** The page on which people from support answer. */
export function SupportChatScreen() {
  const { goBack } = useTovoNavigation();
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const close = {
    icon: "cross",
    accessibilityLabel: t("Account.AccountSupport.CloseChat"),
    onPress: goBack,
  } as const;
  return (
    <Box flex={1} backgroundColor="bg-fill">
      <Header modal backgroundColor="bg-fill" left={[close]} />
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
          source={{ uri: EXTERNAL_LINKS.TOVO_APP_HCA_WEBVIEW }}
          applicationName={getWebviewUserAgent()}
          onError={() => setFailed(true)}
        />
      )}
    </Box>
  );
}
