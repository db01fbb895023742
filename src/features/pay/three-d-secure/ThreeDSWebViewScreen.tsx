import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { getWebviewUserAgent, UserAgentSurface } from "@/analytics/payload/userAgent";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { LivePage, type PageMessage } from "@/platform/webPage/LivePage";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Header } from "@/shared/components/header/Header";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { getFormattedMessageData } from "@/shop/storefront/pageMessages";
import { type ThreeDSWebViewParams, ThreeDSWebViewScreenStatus } from "./useThreeDSecure";

interface Props {
  route: { params: ThreeDSWebViewParams };
}

/** A bank's own page, on which it asks its customer whether a payment or a card is theirs. */
export function ThreeDSWebViewScreen({ route: { params } }: Props) {
  const { webViewUrl, expectedMessage, onClose } = params;
  const navigation = useNavigation();
  const status = useRef<ThreeDSWebViewScreenStatus>(ThreeDSWebViewScreenStatus.CANCEL);
  const [page, setPage] = useState<"loading" | "shown" | "failed">("loading");
  const [attempt, setAttempt] = useState(0);

  const { send } = useActions(() => ({
    closed: () => onClose(status.current),
    hear({ data }: PageMessage) {
      const isEnd = expectedMessage ? data === expectedMessage : typeOf(data) === "3ds_completed";
      if (!isEnd || status.current === ThreeDSWebViewScreenStatus.COMPLETE) return;
      status.current = ThreeDSWebViewScreenStatus.COMPLETE;
      navigation.goBack();
    },
  }));
  // However the user leaves: by the button, a swipe, or the phone's own way back.
  useEffect(() => send.closed, [send]);

  return (
    <PerformanceMeasureView performanceMeasureProps={usePerformanceMeasureProps([page !== "loading"])}>
      <Box flex={1} backgroundColor="bg-fill">
        <Header
          modal
          backgroundColor="bg-fill"
          title={t("Pay.ThreeDSecure.Title")}
          left={[
            {
              icon: "cross",
              testID: "THREE_D_SECURE_CLOSE_BUTTON",
              accessibilityLabel: t("Pay.ThreeDSecure.CloseA11yLabel"),
              onPress: navigation.goBack,
            },
          ]}
        />
        {page === "failed" ? (
          <QueryErrorView
            refetch={() => {
              setPage("loading");
              setAttempt(attempt + 1);
            }}
          />
        ) : (
          <Box flex={1}>
            <LivePage
              key={attempt}
              testID="THREE_D_SECURE_WEBVIEW"
              source={{ uri: webViewUrl }}
              applicationName={getWebviewUserAgent({ surface: UserAgentSurface.Checkout })}
              onMessage={send.hear}
              onLoad={() => setPage("shown")}
              onError={() => setPage("failed")}
            />
            {page === "loading" && (
              <Box position="absolute" top={0} bottom={0} left={0} right={0} pointerEvents="none">
                <FullscreenSpinner />
              </Box>
            )}
          </Box>
        )}
      </Box>
    </PerformanceMeasureView>
  );
}

function typeOf(data: string) {
  const message = getFormattedMessageData({ data });
  return typeof message === "object" && message !== null && "type" in message ? message.type : undefined;
}
