import type { ApolloClient } from "@apollo/client";
import { AttributionSource } from "@app/schema";
import { Platform } from "react-native";
import { KNOWN_HOSTS } from "@/core/endpoints";
import { parseUrl } from "@/core/url";
import { getCepClickId } from "./clickIds";
import { reportCampaignInteraction } from "./reportCampaignInteraction";
import { isFromCampaign, setAttributionFromUtm } from "./setAttribution";
import { getTrackingParamsFromUrl } from "./trackingParams";

let isAttributing = false;

/** Tells the server of the ad click and the campaign that brought the user by this link. */
export async function attributeLink(client: ApolloClient, url: string | undefined) {
  if (!url || isSingularLink(url)) return;
  const trackingParams = getTrackingParamsFromUrl(url);
  const click = getCepClickId(Platform.OS, trackingParams);
  if (click?.type) void reportCampaignInteraction(client, { clickIdType: click.type, clickId: click.value });

  // A link that comes while another one is recorded did not bring the user here.
  if (isAttributing || !isFromCampaign(trackingParams)) return;
  isAttributing = true;
  try {
    await setAttributionFromUtm(client, AttributionSource.UNIVERSAL_LINK_UTM, trackingParams);
  } finally {
    isAttributing = false;
  }
}

/** A link of the service that reports its clicks to the server itself. */
function isSingularLink(url: string) {
  const { host } = parseUrl(url);
  return host === KNOWN_HOSTS.attributionService || host.endsWith(`.${KNOWN_HOSTS.attributionService}`);
}
