import { setForegroundCampaignAttribution } from "@/analytics/attribution/foregroundCampaign";
import { FeatureFlag } from "@/core/flags/ids";
import { queryText } from "@/core/url";
import { closeInAppBrowser } from "@/platform/inAppBrowser";
import { getMetaAdToken, type LandingTarget } from "../ads";
import type { LinkContext } from "../types";
import { openScreen } from "./openScreen";

/** Opens the page of a product or store that campaigns and ads lead to. */
export function land<Page>(
  context: LinkContext,
  choose: (metaAdToken: string | null, page: Page) => LandingTarget,
  page: Page,
) {
  const { queryParams: query, hooks } = context;
  void closeInAppBrowser();
  if (hooks.featureFlagChecker(FeatureFlag.CampaignAttribution, { valueIfUninitialized: false })) {
    setForegroundCampaignAttribution({
      utmCampaign: queryText(query, "utm_campaign"),
      utmCampaignId: queryText(query, "utm_id") ?? queryText(query, "utm_campaign_id"),
      utmContent: queryText(query, "utm_content"),
      utmMedium: queryText(query, "utm_medium"),
      utmSource: queryText(query, "utm_source"),
    });
  }
  const { name, params } = choose(getMetaAdToken(query), page);
  openScreen(context, name, params);
}
