import { parseUrl } from "@/core/url";
import { AGENT_URL, TOVO_APP_ALLOWED_PATHS } from "@/features/agent/constants";
import {
  isAffirmDomain,
  isCorvaneMerchantHelperDomain,
  isLocalTovoServerDomain,
  isPayCorvaneDomain,
  isTovoAppDomain,
  isTovoAppProtocol,
} from "@/navigation/links/hosts";
import { isSupported } from "@/navigation/links/table";

/** Where an address opens that the agent's page leads to. */
export type Opening = "here" | "app" | "nowhere" | "outside" | "outside, unexpectedly";

export function openingOf(url: string): Opening {
  if (url === AGENT_URL) return "here";
  if ((isTovoAppDomain(url) || isTovoAppProtocol(url)) && isSupported(url)) return "app";
  if (!url || url === "about:blank") return "nowhere";
  const isAllowedPage =
    isTovoAppDomain(url) && TOVO_APP_ALLOWED_PATHS.some((path) => parseUrl(url).pathname.startsWith(path));
  if (isAllowedPage || isPayCorvaneDomain(url) || isLocalTovoServerDomain(url)) return "here";
  return isAffirmDomain(url) || isCorvaneMerchantHelperDomain(url) ? "outside" : "outside, unexpectedly";
}
