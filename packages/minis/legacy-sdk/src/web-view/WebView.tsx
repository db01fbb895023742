import { LivePage, type LivePageHandle, type LivePageProps, openURL } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { useTovoActions } from "../bridge/useTovoActions";
import { isAppLink } from "./appLinks";
import { isAllowed } from "./originAllowlist";

export type WebViewRef = LivePageHandle;

export interface WebViewProps extends Omit<LivePageProps, "applicationName" | "origins" | "testID"> {
  /** What the view adds to its user agent. */
  applicationName?: string;
  /** Patterns such as "https://*.shop.example". Other pages open outside the app. */
  originAllowlist?: readonly string[];
  /** Links that the app has a page for open there. `shouldOpen` has a say only without it. */
  interceptTovoDeeplinks?: boolean;
}

const ALL_SITES = ["https://*", "http://*"];
const EVERYTHING = ["*"];

/** A partner's page within a mini. */
export function WebView({
  applicationName = "",
  originAllowlist = ALL_SITES,
  interceptTovoDeeplinks = true,
  shouldOpen,
  ...page
}: WebViewProps) {
  const { getDeeplinkPaths, navigateToDeeplink } = useTovoActions();
  const matchers = useRef<readonly string[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: they stay the same while the app runs.
  useEffect(() => {
    const ask = async () => {
      const { data } = await getDeeplinkPaths();
      if (data) matchers.current = data.matchers;
    };
    ask().catch((error) => console.warn("WebView getDeeplinkPaths error", error));
  }, []);

  function decide(url: string) {
    if (interceptTovoDeeplinks && isAppLink(url, matchers.current)) {
      void navigateToDeeplink({ deeplink: url });
      return false;
    }
    if (!isAllowed(url, originAllowlist)) {
      // Not every phone has an app for every kind of address.
      openURL(url).catch(() => undefined);
      return false;
    }
    return interceptTovoDeeplinks || !shouldOpen || shouldOpen(url);
  }

  return (
    <LivePage
      {...page}
      testID="MINIS_WEBVIEW"
      applicationName={applicationName}
      // Those that the view itself refuses never get to `shouldOpen`, not even the app's own links.
      origins={EVERYTHING}
      shouldOpen={decide}
    />
  );
}
