import type { ApolloClient } from "@apollo/client";
import { AttributionSource } from "@app/schema";
import { Platform } from "react-native";
import { KNOWN_HOSTS } from "@/core/endpoints";
import { parseUrl } from "@/core/url";
import { reportCampaignInteraction } from "./campaignInteractions";
import { getCepClickId } from "./clickIds";
import { isFromCampaign, setAttributionFromUtm } from "./setAttribution";
import { getTrackingParamsFromUrl } from "./trackingParams";

let isAttributing = false;

/** While one attribution is recorded, others are dropped. */
export async function attributeAlone<Result>(attribute: () => Promise<Result>) {
  if (isAttributing) return undefined;
  isAttributing = true;
  try {
    return await attribute();
  } finally {
    isAttributing = false;
  }
}

/** Tells the server of the ad click and the campaign that brought the user by this link. */
export async function attributeLink(client: ApolloClient, url: string | undefined) {
  if (!url || isSingularLink(url)) return;
  const trackingParams = getTrackingParamsFromUrl(url);
  const click = getCepClickId(Platform.OS, trackingParams);
  if (click?.type) void reportCampaignInteraction(client, { clickIdType: click.type, clickId: click.value });
  if (!isFromCampaign(trackingParams)) return;
  const attributionSource = AttributionSource.UNIVERSAL_LINK_UTM;
  await attributeAlone(() => setAttributionFromUtm(client, { trackingParams, attributionSource }));
}

/** A link of the service that reports these clicks to the server itself. */
function isSingularLink(url: string) {
  const { host } = parseUrl(url);
  return host === KNOWN_HOSTS.attributionService || host.endsWith(`.${KNOWN_HOSTS.attributionService}`);
}
