/*
 * Turns a parsed link, or a bare query, into one flat record of campaign tags, click ids and the
 * deep link's path. `getTrackingParamsFromUrl` parses a string and hands it to
 * `getTrackingParams`, which reads the plain tags by their exact names, the click ids in whatever
 * case they are written, and the terms and campaign ids through helpers that know their formats.
 * Nothing is kept between calls.
 */
import { getFullPath, type ParsedUrl, parseUrl, queryText, type UrlQuery } from "@/core/url";
import type { ClickIds } from "./clickIds";
import { navigationLinks } from "./navigationLinks";

/** Which campaign and which ad a link comes from, as far as it tells. */
export interface TrackingParams extends ClickIds {
  deepLinkMatch?: string;
  deepLinkPath?: string;
  sessionToken?: string;
  utmSource?: string;
  utmMedium?: string;
  utmCampaign?: string;
  utmCampaignId?: string;
  utmContent?: string;
  utmTerm?: string;
  utmTerms?: string[];
  sharedLinkAlias?: string;
  syclid?: string;
  /**
   * Zero and text that is no number are left out, while digits before other text still count:
   * "12abc" gives 12, "0" gives undefined.
   */
  publisherRezeId?: number;
  srsltid?: string;
}

export const getTrackingParamsFromUrl = (url: string) => getTrackingParams(parseUrl(url));

/** Also takes a query alone. */
export function getTrackingParams(link: ParsedUrl | Pick<ParsedUrl, "query">): TrackingParams {
  const { query } = link;
  const text = (name: string) => queryText(query, name);
  const clickId = (name: string) => getCaseInsensitiveParam(query, name) || undefined;
  const deepLinkPath = "pathname" in link ? getFullPath(link) : undefined;
  return {
    deepLinkMatch: navigationLinks.findMatches(deepLinkPath ?? "")?.matches[1],
    deepLinkPath,
    sessionToken: text("sid"),
    utmSource: text("utm_source"),
    utmMedium: text("utm_medium"),
    utmCampaign: text("utm_campaign"),
    utmCampaignId: text("utm_campaign_id") ?? text("utm_id"),
    utmContent: text("utm_content"),
    utmTerm: text("utm_term"),
    utmTerms: termsOf(query),
    sharedLinkAlias: text("link_alias"),
    syclid: text("syclid"),
    publisherRezeId: Number.parseInt(text("publisher_reze_id") ?? "", 10) || undefined,
    srsltid: text("srsltid"),
    fbclid: clickId("fbclid"),
    gclid: clickId("gclid"),
    gbraid: clickId("gbraid"),
    twclid: clickId("twclid"),
    sccid: clickId("sccid"),
    msclkid: clickId("msclkid"),
    epik: clickId("epik"),
    metaCampaignIds: metaCampaignIdsOf(query),
  };
}

/**
 * Only the key is lowered, so `name` has to be given in lower case. When one name is written in
 * two cases, the first key wins, even if its value is empty.
 */
function getCaseInsensitiveParam(query: UrlQuery, name: string) {
  const written = Object.keys(query).find((key) => key.toLowerCase() === name);
  return written && queryText(query, written);
}

/** The link service's own tags stand in for the terms, when there are several. */
function termsOf(query: UrlQuery) {
  const terms = query.utm_terms;
  // A list is returned as it is, and a single `utm_terms` of "a,b" becomes ["a", "b"]. A single
  // `~tags` is not used, since the split reads `utm_terms` only.
  const list = terms ?? query["~tags"];
  return Array.isArray(list) ? list : queryText(query, "utm_terms")?.split(",");
}

function metaCampaignIdsOf(query: UrlQuery): string | undefined {
  const ids = queryText(query, "campaign_ids");
  const appLinkData = queryText(query, "al_applink_data");
  if (ids || !appLinkData) return ids || undefined;
  try {
    // Parsed JSON may be `null`, hence the `?.`. A list such as [1, 2] comes out as "1,2".
    const found = JSON.parse(appLinkData)?.campaign_ids;
    return found ? String(found) : undefined;
  } catch {
    // Somebody else's text: a link without campaign ids.
    return undefined;
  }
}
