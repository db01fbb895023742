import { KNOWN_HOSTS, NETWORK_CONSTANTS, WEB_SITES } from "@/core/endpoints";
import { getFullPath, parseUrl } from "@/core/url";

// For web views, which decide by an address where it may open.

const hostOf = (url: string) => parseUrl(url).host;

const APP_WEB_HOST = hostOf(WEB_SITES.app);

export const isTovoAppDomain = (url: string) => hostOf(url) === APP_WEB_HOST;

/** For addresses from outside: the router itself follows the paths of any site. */
export function isAppAddress(url: string) {
  const address = parseUrl(url);
  return !!getFullPath(address) && (!address.protocol.startsWith("http") || isTovoAppDomain(url));
}

/** Not for the app's older scheme. */
export const isTovoAppProtocol = (url: string) => parseUrl(url).protocol === "tovoapp:";

/** The installments lender. */
export const isAffirmDomain = (url: string) =>
  [KNOWN_HOSTS.lender, `pay.${KNOWN_HOSTS.lender}`].includes(hostOf(url));

export const isCorvaneMerchantHelperDomain = (url: string) => hostOf(url) === KNOWN_HOSTS.merchantHelpCenter;

export const isPayCorvaneDomain = (url: string) => hostOf(url) === KNOWN_HOSTS.payments;

/** A developer's own server. */
export const isLocalTovoServerDomain = (url: string) =>
  hostOf(url) === hostOf(NETWORK_CONSTANTS.TOVO_SERVER.URI) && hostOf(url).endsWith(".dev");
