/*
 * Feeds the user's attribution from three sides while mounted: the session launch at the start,
 * every incoming URL, and the launches that the link service announces later. Failures on these
 * paths end as warnings in Bugsnag and do not reach the component. The returned object lets the
 * caller set or read the attribution directly.
 */
import { useApolloClient } from "@apollo/client/react";
import { AttributionSource, type UserSetAttributionInput } from "@app/schema";
import { useEffect, useMemo } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { onIncomingUrl } from "@/platform/incomingLinks";
import { attributeAlone, attributeLink } from "./attributeLink";
import { navigationLinks } from "./navigationLinks";
import { getAttribution, isFromCampaign, setAttribution, setAttributionFromUtm } from "./setAttribution";
import { setAttributionFromSessionLaunch } from "./setAttributionFromSessionLaunch";
import { getTrackingParamsFromUrl } from "./trackingParams";

/** Whoever subscribes hears of the latest launch again. */
let attributedLaunch: object | null = null;

/** Records the campaign behind each link that the user comes by. Needs a user: the server asks whose it is. */
export function useSetUserAttributionWithDeepLinkListener() {
  const client = useApolloClient();

  useEffect(() => {
    setAttributionFromSessionLaunch(client).catch(bugsnag.warn);
    const stopLinks = onIncomingUrl((url) => attributeLink(client, url).catch(bugsnag.warn));
    const stopLaunches = navigationLinks.onSessionLaunch((launch) => {
      // Launches are compared by identity, and the last one is kept outside the hook, so a remount
      // that hears the same object again does not attribute it twice.
      if (!launch || launch === attributedLaunch) return;
      // Set before the campaign check, so a launch without a campaign is not examined again
      // either.
      attributedLaunch = launch;
      const trackingParams = getTrackingParamsFromUrl(launch.deepLinkPath ?? "");
      if (!isFromCampaign(trackingParams)) return;
      const attributionSource = AttributionSource.LINK_SERVICE_UTM;
      setAttributionFromUtm(client, { trackingParams, attributionSource }).catch(bugsnag.warn);
    });
    // Both listeners hold on to `client`, so a new client has to drop them before the effect
    // subscribes again.
    return () => {
      stopLinks();
      stopLaunches();
    };
  }, [client]);

  // Callers get the same object until the client changes, and may list it as a dependency.
  return useMemo(
    () => ({
      setAttribution: (input: UserSetAttributionInput) =>
        attributeAlone(() => setAttribution(client, input)),
      getAttribution,
    }),
    [client],
  );
}
