import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { THIRD_PARTY_SOURCES } from "@/analytics/attribution/utmSources";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { queryText, type UrlQuery } from "@/core/url";
import { randomUUID } from "@/platform/random";
import type { ScreenName } from "../useTovoNavigation";

/** The query values that can tell of an ad click. The first that a link has counts. */
export const AD_TOKEN_KEYS = {
  GOOGLE_CLICK_ID: "gclid",
  FACEBOOK_CLICK_ID: "fbclid",
  GOOGLE_ENHANCED_CONVERSIONS_APPTOAPP: "gbraid",
  GOOGLE_ENHANCED_CONVERSIONS_WEBTOAPP: "wbraid",
  UTM_SOURCE: "utm_source",
} as const;

const { FACEBOOK_CLICK_ID, UTM_SOURCE } = AD_TOKEN_KEYS;

const adNetworks: readonly string[] = Object.values(THIRD_PARTY_SOURCES);

interface QueryReader {
  get: (key: string) => string | null | undefined;
}

/** The link's own ad token, or else one made from its click id. An empty value counts too. */
export function genericGetAdToken({ get }: QueryReader): string | null {
  const ownToken = get("ad_token");
  if (ownToken != null) return ownToken;
  for (const key of Object.values(AD_TOKEN_KEYS)) {
    const value = get(key);
    if (value == null || (key === UTM_SOURCE && !adNetworks.includes(value))) continue;
    return `${key}=${value}`;
  }
  return null;
}

export function getMetaAdToken(query: UrlQuery): string | null {
  const clickId = queryText(query, FACEBOOK_CLICK_ID);
  if (clickId) return `${FACEBOOK_CLICK_ID}=${clickId}`;
  const isFromMeta = queryText(query, UTM_SOURCE) === THIRD_PARTY_SOURCES.META;
  return isFromMeta ? `${UTM_SOURCE}=${THIRD_PARTY_SOURCES.META}` : null;
}

export const isMarketingUtmSource = (source: string | null | undefined) =>
  ["google_display", "meta"].includes(source?.trim().toLowerCase() ?? "");

type LandingDisplayType = "product" | "merchant";

export const isLandingPageDisplayType = (text: string | null | undefined): text is LandingDisplayType =>
  text === "product" || text === "merchant";

/** A screen to open. */
export interface LandingTarget {
  name: ScreenName;
  params: object;
}

interface MerchantLanding {
  /** The store's handle. */
  id: string;
  source: PageType;
  params: object;
}

/** The ads landing screen for a link from an ad, else the store. What the store's parameters say wins. */
export const merchantLandingNavigation = (
  adToken: string | null | undefined,
  record: MerchantLanding,
): LandingTarget =>
  adToken == null
    ? { name: "Store.ByHandle", params: record }
    : { name: "Ads.Landing", params: { adToken, displayType: "merchant", ...record.params } };

/** The ads landing screen for a link from an ad, else the product page. What the page's parameters say wins. */
export const productLandingNavigation = (
  adToken: string | null | undefined,
  record: object,
): LandingTarget =>
  adToken == null
    ? { name: "Product.Details", params: record }
    : { name: "Ads.Landing", params: { adToken, displayType: "product", ...record } };

interface Landing {
  displayType?: string;
  productId?: string;
  rezeHandle?: string;
}

export const adsLandingFeedArgs = ({
  adToken,
  displayType,
  rezeHandle,
  productId,
}: Landing & { adToken?: string | null }) => ({
  ad_token: adToken,
  display_type: displayType,
  source_id: { merchant: rezeHandle, product: productId }[displayType ?? ""],
});

/** Where the ads landing screen leads when it has nothing of its own to show. */
export function adsLandingFallbackNavigation({
  displayType,
  productId,
  rezeHandle,
  webUrl = "",
}: Landing & { webUrl?: string }): LandingTarget | undefined {
  if (displayType === "product") {
    return { name: "Product.Details", params: { webUrl, productId, referralPageType: PageType.AdsLanding } };
  }
  if (displayType === "merchant") {
    return { name: "Store.ByHandle", params: { source: PageType.AdsLanding, params: { rezeHandle } } };
  }
}

/** Given to a screen that uses `useReloadScreen`, these make it load again. */
export const forceReloadParams = () => ({ reloadKey: randomUUID() });

export function useReloadScreen(reload: () => void) {
  const { reloadKey } = (useRoute().params ?? {}) as { reloadKey?: string };
  const { send } = useActions(() => ({ reload }));
  useEffect(() => {
    if (reloadKey) send.reload();
  }, [reloadKey, send]);
}
