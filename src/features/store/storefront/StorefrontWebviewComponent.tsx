import { useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { getWebviewUserAgent, UserAgentSurface } from "@/analytics/payload/userAgent";
import { t } from "@/core/i18n/translator";
import { useOnValueChange } from "@/core/state/hooks";
import { getHostname, parseUrl, removeQueryString } from "@/core/url";
import { openShareSheet } from "@/features/feed/actions/openShareSheet";
import { openUrl } from "@/navigation/links/openUrl";
import { openInOtherApp } from "@/platform/otherApps";
import { LivePage, type LivePageHandle, type PageMessage } from "@/platform/webPage/LivePage";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { useTheme } from "@/shared/components/theme/theme";
import type { StorefrontWebViewParams } from "@/shop/storefront/useNavigateToStorefrontWebview";
import { ORIGIN_WHITE_LIST } from "./origins";
import { setCookie } from "./redirectCookie";
import { StorefrontWebviewFrame } from "./StorefrontWebviewFrame";
import { useCheckoutReports } from "./useCheckoutReports";
import { useStorefrontPreauthUrl } from "./useStorefrontPreauthUrl";
import { filterEnabled, useStorefrontWebviewSheet } from "./useStorefrontWebviewSheet";

interface Props extends Omit<StorefrontWebViewParams, "uri"> {
  storefrontUrl: string;
  onClose: () => void;
  /** It began to load before anybody asked for it. */
  isPreloaded?: boolean;
  /** False while it is only kept. */
  isPresented?: boolean;
}

/** A merchant's own page with its toolbar. */
export function StorefrontWebviewComponent(props: Props) {
  const { context, isPresented = true } = props;
  const [attempt, setAttempt] = useState(0);
  const hear = useCheckoutReports({ context, isPresented });
  return <Attempt key={attempt} {...props} onMessage={hear} onRetry={() => setAttempt((last) => last + 1)} />;
}

interface AttemptProps extends Props {
  onMessage: (message: PageMessage) => void;
  onRetry: () => void;
}

/** The wallet's address runs out, so that another try begins with a new one. */
function Attempt({
  storefrontUrl,
  context,
  rezeName,
  variant,
  allowUriQueryParams,
  disablePayAuthentication,
  isPresented = true,
  onClose,
  onMessage,
  onRetry,
}: AttemptProps) {
  const { type: theme, colors } = useTheme();
  const page = useRef<LivePageHandle>(null);
  const address = useRef(storefrontUrl);
  /** Nothing can be seen before the first page has come. */
  const [hasContents, setHasContents] = useState(false);
  const [isMoving, setMoving] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const sheet = useStorefrontWebviewSheet();
  const options = { context, allowUriQueryParams, disablePayAuthentication };
  const { redirectUrl, webviewSourceUrl, loading } = useStorefrontPreauthUrl(storefrontUrl, options);

  useEffect(() => {
    // Without the cookie the shopper only has to choose the wallet again.
    if (redirectUrl && !disablePayAuthentication) setCookie(redirectUrl).catch(() => undefined);
  }, [redirectUrl, disablePayAuthentication]);

  // It failed while it was loaded ahead, perhaps for want of a connection.
  useOnValueChange(isPresented, () => {
    if (isPresented && hasFailed) onRetry();
  });

  function showMore() {
    // Not the query: it names the user, and can carry the wallet's session.
    const isAtStore = getHostname(address.current) === getHostname(redirectUrl ?? storefrontUrl);
    const url = removeQueryString(isAtStore ? address.current : storefrontUrl);
    const isCheckout = variant.type === "checkout" || url.includes("/checkouts/");
    const item = (title: string, iconName: "repeat" | "native-share" | "website", act: () => unknown) => ({
      title,
      iconName,
      accessibilityLabel: title,
      onPress() {
        dismiss();
        act();
      },
    });
    const dismiss = sheet.show({
      title: rezeName || getHostname(storefrontUrl),
      sheetItems: filterEnabled([
        item(
          t("StorefrontWebview.Sheet.Reload"),
          "repeat",
          hasFailed ? onRetry : () => page.current?.reload(),
        ),
        // Whoever has a checkout's address sees the shopper's own.
        {
          ...item(t("StorefrontWebview.Sheet.Share"), "native-share", () => openShareSheet(url)),
          enabled: !isCheckout,
        },
        {
          ...item(t("StorefrontWebview.Sheet.OpenInBrowser"), "website", () => openInOtherApp(url)),
          enabled: !isCheckout,
        },
      ]),
    });
  }

  return (
    <StorefrontWebviewFrame
      loading={!hasFailed && isMoving}
      onClose={onClose}
      onGoBack={() => page.current?.goBack()}
      onGoForward={() => page.current?.goForward()}
      onShowMore={showMore}
    >
      {!loading && !hasFailed && (
        <LivePage
          ref={page}
          source={{ uri: webviewSourceUrl }}
          applicationName={getWebviewUserAgent({
            theme,
            surface: UserAgentSurface.Storefront,
          })}
          origins={ORIGIN_WHITE_LIST}
          shouldOpen={(url) => {
            if (!isOwnLink(url)) return true;
            void openUrl({ url });
            return false;
          }}
          backgroundColor={colors["bg-fill"]}
          onMessage={onMessage}
          onLoadStart={() => setMoving(true)}
          onLoadProgress={(progress) => progress > 0.5 && setHasContents(true)}
          onLoad={() => {
            setHasContents(true);
            setMoving(false);
          }}
          onError={() => setHasFailed(true)}
          onAddressChange={(url) => {
            address.current = url;
          }}
        />
      )}
      {hasFailed && <QueryErrorView refetch={onRetry} />}
      {!hasFailed && !hasContents && <StorefrontWebviewSpinner />}
    </StorefrontWebviewFrame>
  );
}

/** One of the app's own, which no web view can load. */
const isOwnLink = (url: string) => /^(?:brisko|tovoapp):$/.test(parseUrl(url).protocol);

const StorefrontWebviewSpinner = () => (
  <Box backgroundColor="bg-fill" style={StyleSheet.absoluteFill}>
    <FullscreenSpinner />
  </Box>
);
