import { Platform } from "react-native";
import { getWebviewUserAgent, UserAgentSurface, UserAgentTheme } from "@/analytics/payload/userAgent";
import { useConst } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { ORIGIN_WHITE_LIST } from "@/features/store/storefront/origins";
import { LivePage, type LivePageProps, type PageRequest } from "@/platform/webPage/LivePage";
import { useTheme } from "@/shared/components/theme/theme";
import { useCheckoutFontScale } from "./useCheckoutFontScale";

interface Props
  extends Pick<
    LivePageProps,
    "ref" | "onMessage" | "onLoadStart" | "onLoad" | "onHttpError" | "onError" | "onAddressChange"
  > {
  source: PageRequest;
}

/** The checkout's page. */
export function ReviewAndPayView(props: Props) {
  // Names a version of the page that isn't out yet.
  const [version] = usePersistedState<string>("customCheckoutVersion");
  return version === undefined ? null : <Page {...props} version={version} />;
}

/** What it is asked with stays as it was: a page that loads anew loses the card that the user has typed. */
function Page({ source, version, ...page }: Props & { version: string | null }) {
  const { type, colors } = useTheme();
  const fontScale = useCheckoutFontScale();
  const request = useConst(() =>
    version ? { ...source, headers: { "X-Checkout-Web-Pellow": version } } : source,
  );
  const applicationName = useConst(() =>
    getWebviewUserAgent({
      theme: type === "dark" ? UserAgentTheme.Dark : UserAgentTheme.Light,
      fontScale,
      surface: UserAgentSurface.Checkout,
    }),
  );
  return (
    <LivePage
      {...page}
      source={request}
      applicationName={applicationName}
      origins={ORIGIN_WHITE_LIST}
      backgroundColor={Platform.OS === "android" ? colors["bg-fill"] : undefined}
    />
  );
}
