import { type Ref, useState } from "react";
import { getWebviewUserAgent, UserAgentSurface } from "@/analytics/payload/userAgent";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useActions, useConst, useOnValueChange } from "@/core/state/hooks";
import { AGENT_URL } from "@/features/agent/constants";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useAuthentication } from "@/network/session/authentication";
import { log } from "@/observability/metrics";
import {
  LivePage,
  type LivePageHandle,
  type LivePageProps,
  type PageRequest,
} from "@/platform/webPage/LivePage";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { openingOf } from "./loadPolicy";
import { useTovoSessionUrl } from "./useTovoSessionUrl";

interface Props
  extends Pick<
    LivePageProps,
    "onMessage" | "onLoadStart" | "onHttpError" | "onError" | "onEnd" | "onAddressChange"
  > {
  ref: Ref<LivePageHandle>;
}

/** The agent's page, with the user signed in. Its address serves once: another try is a new view. */
export function AgentPageView(props: Props) {
  const { data, error, loading } = useTovoSessionUrl({ redirectUrl: AGENT_URL });
  const { isGuestUser } = useAuthentication();
  const openUrl = useUrlNavigationHandler();
  const openInAppLink = useOpenInAppLink();
  const applicationName = useConst(() => getWebviewUserAgent({ surface: UserAgentSurface.Agent }));
  // The first address stays. With another one the page would load anew under the user's question.
  const [source, setSource] = useState<PageRequest>();
  // Without its address the page wouldn't know the user, and could answer nothing. A guest never has one.
  const isRefused = !!error && !isGuestUser.value;
  useOnValueChange(isRefused, () => isRefused && props.onError?.("the user can't be signed in"));
  if (!source && !loading && !isRefused) setSource({ uri: data?.tovoSessionUrl ?? AGENT_URL });

  const { send } = useActions(() => ({
    shouldOpen(url: string) {
      const opening = openingOf(url);
      if (opening === "here") return true;
      if (opening === "app") safeFireAndForget(() => openUrl({ url }));
      if (opening === "outside, unexpectedly") log("agent_page_led_to_unknown_address", { url });
      if (opening.startsWith("outside")) void openInAppLink(url);
      return false;
    },
  }));
  return (
    <LivePage
      {...props}
      testID="agent-page"
      source={source}
      applicationName={applicationName}
      shouldOpen={send.shouldOpen}
    />
  );
}
