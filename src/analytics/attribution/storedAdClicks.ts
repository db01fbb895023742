import { isGrayApp } from "@/core/build";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { inTurn } from "@/core/lib/inTurn";
import { redactSecrets } from "@/core/secrets";
import { addDeveloperMenuItem } from "@/platform/developerMenu";
import { keyValueStore } from "@/platform/keyValueStore";
import type { AppEvent } from "../events";
import { quilletBatchFlush } from "../quillet/pipeline/producer";
import { getTrackingParamsFromUrl } from "./trackingParams";
import { UTM_SOURCES } from "./utmSources";

// One or several addresses in one entry, and in the other when each was opened.
const AD_CLICK_URL_KEY = "ContinueUserActivityAdClickUrl";
const AD_CLICKED_AT_KEY = "ContinueUserActivityAdClickedAt";
const AD_CLICK_SEPARATOR = "{{continue_user_activity_ad_click_separator}}";
const STORED_LINK_PROCESSED = "<processed>";

type ReportEvent = (event: AppEvent) => void;
type Transition = "app_launch" | "active";

/** Nobody reads the entries while they are written, so that each ad click is reported once. */
const oneAtATime = inTurn();

/** Keeps a link by which the user came, if it is an ad click, until it is reported. */
export function storeAdClick(opened: string | Promise<string | undefined>) {
  const clickedAt = String(Date.now());
  return oneAtATime(async () => {
    const url = await opened;
    if (!url || !isAdClick(url)) return;
    const urls = await keyValueStore.getItem(AD_CLICK_URL_KEY);
    const times = await keyValueStore.getItem(AD_CLICKED_AT_KEY);
    const isFirst = !urls || urls === STORED_LINK_PROCESSED;
    const add = (entry: string | null, added: string) =>
      isFirst ? added : `${entry ?? ""}${AD_CLICK_SEPARATOR}${added}`;
    await keyValueStore.setItem(AD_CLICKED_AT_KEY, add(times, clickedAt));
    await keyValueStore.setItem(AD_CLICK_URL_KEY, add(urls, redactSecrets(url)));
  });
}

export const reportStoredAdClicks = (activityTransition: Transition, reportEvent: ReportEvent) =>
  oneAtATime(() => reportAll(activityTransition, reportEvent));

async function reportAll(activityTransition: Transition, reportEvent: ReportEvent) {
  const urls = await keyValueStore.getItem(AD_CLICK_URL_KEY);
  const times = await keyValueStore.getItem(AD_CLICKED_AT_KEY);
  if (!urls || urls === STORED_LINK_PROCESSED) return;

  const clickedAt = (times ?? "").split(AD_CLICK_SEPARATOR);
  for (const [index, url] of urls.split(AD_CLICK_SEPARATOR).entries()) {
    if (!isAdClick(url)) continue;
    const params = getTrackingParamsFromUrl(url);
    reportEvent({
      type: "continue_user_activity_ad_click",
      activityTransition,
      deepLinkMatch: params.deepLinkMatch,
      deepLinkPath: params.deepLinkPath,
      utmCampaign: params.utmCampaign,
      utmCampaignId: params.utmCampaignId,
      utmContent: params.utmContent,
      utmMedium: params.utmMedium,
      utmSource: params.utmSource,
      mobileOpenedUrl: redactSecrets(url),
      mobileOpenedUrlAtMs: Number.parseInt(clickedAt[index] ?? "", 10) || undefined,
    });
  }
  quilletBatchFlush();
  await keyValueStore.setItem(AD_CLICK_URL_KEY, STORED_LINK_PROCESSED);
  await keyValueStore.setItem(AD_CLICKED_AT_KEY, STORED_LINK_PROCESSED);
}

const isAdClick = (url: string) =>
  Object.values(UTM_SOURCES).some((source) => url.includes(`utm_source=${source}`));

if (isGrayApp()) {
  addDeveloperMenuItem("Store an ad click", () =>
    safeFireAndForget(() => storeAdClick("tovoapp://cart?utm_source=Meta&utm_campaign=sample")),
  );
}
