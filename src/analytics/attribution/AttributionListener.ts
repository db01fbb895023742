import { useApolloClient } from "@apollo/client/react";
import { AttributionSource } from "@app/schema";
import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { onIncomingUrl } from "@/platform/incomingLinks";
import { attributeLink } from "./attributeLink";
import { navigationLinks } from "./navigationLinks";
import { isFromCampaign, setAttributionFromUtm } from "./setAttribution";
import { setAttributionFromSessionLaunch } from "./setAttributionFromSessionLaunch";
import { getTrackingParamsFromUrl } from "./trackingParams";

/** Whoever subscribes hears of the latest launch again. */
let attributedLaunch: object | null = null;

/**
 * Records the campaign behind each link that the user comes by. Mounted while there is a user, whose arrival it
 * is; draws nothing.
 */
export function AttributionListener() {
  const client = useApolloClient();

  useEffect(() => {
    setAttributionFromSessionLaunch(client).catch(bugsnag.warn);
    const stopLinks = onIncomingUrl((url) => attributeLink(client, url).catch(bugsnag.warn));
    const stopLaunches = navigationLinks.onSessionLaunch((launch) => {
      if (!launch || launch === attributedLaunch) return;
      attributedLaunch = launch;
      const trackingParams = getTrackingParamsFromUrl(launch.deepLinkPath ?? "");
      if (!isFromCampaign(trackingParams)) return;
      setAttributionFromUtm(client, AttributionSource.LINK_SERVICE_UTM, trackingParams).catch(bugsnag.warn);
    });
    return () => {
      stopLinks();
      stopLaunches();
    };
  }, [client]);
  return null;
}
