import { useApolloClient } from "@apollo/client/react";
import { signal } from "@preact/signals-react";
import { useEffect } from "react";
import { getAppInfo, getDeviceInfo } from "@/analytics/payload/installInfo";
import { useActions } from "@/core/state/hooks";
import { sharedSlot } from "@/core/state/sharedState";
import { getFullPath, parseUrl, queryText } from "@/core/url";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { isEmailLink, VERIFICATION_PATH } from "@/network/signIn/emailLinks";
import { openUrl } from "../openUrl";
import { findMailedTarget } from "../useResolveEmailLink";
import { SessionLaunchDocument } from "./sessionLaunch.generated";
import { useStoredDeepLink } from "./useStoredDeepLink";

/** Every link from outside that was opened, or kept for later, in this run. */
export const handledUrls: { [url: string]: true } = {};

const latestLink = sharedSlot("deepLink", undefined);
const didLaunchViaDeeplink = sharedSlot("didLaunchViaDeeplink", false);

/** What the server found out about the launch. */
const launchParams = signal<{ deepLinkPath?: string | null } | null>(null);

/** Calls back at once, and again whenever the server knows more. Gives back the function that ends it. */
export const sessionLaunchUrlParamsSubscriber = (listener: (params: typeof launchParams.value) => void) =>
  launchParams.subscribe(listener);

/** A link that waits for the end of the app's start. A newer one takes its place. */
let waitingLink: string | undefined;

/**
 * Takes every link that the system hands to the app to its screen: at once when the tabs are there, otherwise once
 * the user has come to them. Mounted once, beside the root navigator.
 */
export function useSessionLaunch() {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { setValue: keepForLater } = useStoredDeepLink();

  async function tellServer(url?: string, isFirstLaunch?: boolean, source?: string) {
    try {
      const input = { url, source, device: getDeviceInfo(), app: await getAppInfo(isFirstLaunch) };
      const { data } = await client.mutate({ mutation: SessionLaunchDocument, variables: { input } });
      launchParams.value = data?.sessionLaunch ?? null;
    } catch {
      // It only tells where users come from; the launch itself does not need it.
    }
  }

  const routeNames = () => navigation.getState()?.routes.map(({ name }) => name) ?? [];

  const { send } = useActions(() => ({
    /** Without a link, the user has come back to the app by themselves. */
    handleSessionLaunch(url?: string, isFirstLaunch?: boolean, source?: "initial_launch" | "deeplink") {
      if (url && isSignInReturn(url)) return;
      didLaunchViaDeeplink.value = !!url;
      if (url) {
        latestLink.value = url;
        waitingLink = url;
        send.openWaitingLink();
      }
      void tellServer(url, isFirstLaunch, source);
    },

    openWaitingLink() {
      const url = waitingLink;
      const routes = routeNames();
      const isStarting = routes.length === 0 || routes.includes("AppBoot") || routes.includes("SignOut");
      if (!url || isStarting) return;
      waitingLink = undefined;
      if (routes.includes("App") || !isEmailLink(url)) send.open(url);
      else void send.openMailedLink(url);
    },

    /** Onboarding takes a mailed link for what lies behind it. Meanwhile the user may go on, or open another. */
    async openMailedLink(url: string) {
      const target = await findMailedTarget(url).catch(() => undefined);
      if (latestLink.peek() === url) send.open(target ?? url);
    },

    open(url: string) {
      handledUrls[url] = true;
      if (!routeNames().includes("App") && !isAwaitedByOnboarding(url)) return keepForLater(url);
      openUrl({ url, fromDeeplink: true }).catch(() => undefined); // The router has told the user.
    },
  }));

  useEffect(() => navigation.addListener("state", send.openWaitingLink), [navigation, send]);
  return send;
}

const pathOf = (url: string) => getFullPath(parseUrl(url)) ?? "";

/** A sign-in that runs in the browser comes back by such a link, and waits for it itself. */
const isSignInReturn = (url: string) => pathOf(url).startsWith("auth/");

/** The links of a sign-in mail, and of an order's status page. */
const isAwaitedByOnboarding = (url: string) =>
  pathOf(url) === VERIFICATION_PATH ||
  (pathOf(url) === "u/download" && !!queryText(parseUrl(url).query, "buyer_token"));
